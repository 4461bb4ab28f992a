export const navigation = {
  back: 'Voltar',
  community: 'Comunidade',
  go_to_portfolio: 'Ir para a sua carteira',
  home: 'Início',
  markets: 'Mercados',
  portfolio: 'Carteira',
  profile: 'Perfil',
  search: 'Pesquisar',
};
