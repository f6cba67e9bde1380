// The family, and their animations while they wait.
import './pemby/idle';
import './pemby/front/eyes';
import './pemby/front/idle';
import './pemby/front/parts';
import './granny/eyes';
import './granny/idle';
import './grandpa/eyes';
import './grandpa/idle';
import './grandpa/parts';
