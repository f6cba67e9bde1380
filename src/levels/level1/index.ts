// Level 1: the train ride.
import './rules';
import './scene';
import './carried';
import './pemby/captions';
import './props/camera-at-eye';
import './props/camera-flash';
import './props/table';
import './scenery/cabinet';
import './scenery/outside';
