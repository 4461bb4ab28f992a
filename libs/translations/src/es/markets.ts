export const markets = {
  bottom_banner_unlogged: 'Cree ahora su propia lista de seguimiento',
  crypto: 'Cripto',
  forex: 'Forex',
  header: 'Mercados',
  indexes: 'Índices',
  security_title: 'Perfiles interesados en {{security}}.',
  top_mover: 'Top Mover',
  watchlist: 'Lista de vigilancia',
};
