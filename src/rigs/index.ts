// The family, and how everybody waits.
import './pemby/eyes';
import './pemby/idle';
import './pemby/parts';
import './pemby/front/eyes';
import './pemby/front/idle';
import './pemby/front/parts';
import './granny/baskets';
import './granny/eyes';
import './granny/idle';
import './granny/parts';
import './grandpa/eyes';
import './grandpa/idle';
import './grandpa/parts';
