import food from './food';
import garden from './garden';
import home from './home';
import journey from './journey';
import paper from './paper';
import signals from './signals';

export default { ...signals, ...home, ...paper, ...garden, ...food, ...journey };
