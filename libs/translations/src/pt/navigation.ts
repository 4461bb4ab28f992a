export const navigation = {
  back: 'Voltar',
  community: 'Comunidade',
  home: 'Início',
  markets: 'Mercados',
  portfolio: 'Carteira',
  profile: 'Perfil',
  search: 'Pesquisar',
};
