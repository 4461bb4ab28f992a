export const markets = {
  bottom_banner_unlogged: 'Crea ora la tua watchlist',
  crypto: 'Crypto',
  forex: 'Forex',
  header: 'Mercati',
  indexes: 'Indici',
  security_title: 'Profili interessati a {{security}}.',
  top_mover: 'Top Movers',
  watchlist: 'Lista di controllo',
};
