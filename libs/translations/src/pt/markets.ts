export const markets = {
  bottom_banner_unlogged: 'Crie a sua própria lista de observação agora',
  crypto: 'Criptografia',
  forex: 'Forex',
  header: 'Mercados',
  indexes: 'Índices',
  security_title: 'Perfis interessados em {{security}}.',
  top_mover: 'Top Mover',
  watchlist: 'Lista de observação',
};
