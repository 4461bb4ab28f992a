export const navigation = {
  back: 'Volver',
  community: 'Comunidad',
  go_to_portfolio: 'Ir a su cartera',
  home: 'Inicio',
  markets: 'Mercados',
  portfolio: 'Cartera',
  profile: 'Perfil',
  search: 'Buscar en',
};
