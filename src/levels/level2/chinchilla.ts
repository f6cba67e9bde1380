import { symbol } from '../../library';

symbol('Mc_rat01', { labels: { normal: 0, jump: 1, blank: 2 }, stops: [0] });
symbol('Symbol17', {});
