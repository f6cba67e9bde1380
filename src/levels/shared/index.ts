// Characters and things that several levels share.
import './captions';
import './carried';
import './cook';
import './dustbin';
import './faces';
import './flower-seller';
import './food';
import './juice';
import './phone';
