export const markets = {
  bottom_banner_unlogged: 'Erstelle jetzt Deine eigene Watchlist',
  crypto: 'Crypto',
  forex: 'Forex',
  header: 'Markets',
  indexes: 'Indexes',
  security_title: 'Profile, die sich für {{security}} interessieren.',
  top_mover: 'Top Mover',
  watchlist: 'Watchlist',
};
