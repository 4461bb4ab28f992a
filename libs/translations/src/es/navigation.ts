export const navigation = {
  back: 'Volver',
  community: 'Comunidad',
  home: 'Inicio',
  markets: 'Mercados',
  portfolio: 'Cartera',
  profile: 'Perfil',
  search: 'Buscar en',
};
