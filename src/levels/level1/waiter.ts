import { symbol } from '../../library';

symbol('Mc_Waiter', { labels: { blank: 9 }, children: {} });
