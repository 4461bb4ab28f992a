export const markets = {
  bottom_banner_unlogged: 'Create your own watchlist now',
  crypto: 'Crypto',
  forex: 'Forex',
  header: 'Markets',
  indexes: 'Indexes',
  security_title: 'Profiles interested in {{security}}.',
  top_mover: 'Top Movers',
  watchlist: 'Watchlist',
};
