// What several levels have in common.
import './captions';
import './carried';
import './cook';
import './dustbin';
import './faces';
import './flower-seller';
import './food';
import './juice';
import './phone';
