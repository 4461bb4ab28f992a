export const markets = {
  bottom_banner_unlogged: 'Créez votre propre Watchlist',
  crypto: 'Crypto',
  forex: 'Forex',
  header: 'Marchés',
  indexes: 'Index',
  security_title: 'Profils intéressés par {{security}}.',
  top_mover: 'Top Movers',
  watchlist: 'Watchlist',
};
