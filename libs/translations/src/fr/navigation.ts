export const navigation = {
  back: 'Retour',
  community: 'Communauté',
  go_to_portfolio: 'Aller à votre portefeuille',
  home: 'Accueil',
  markets: 'Marchés',
  portfolio: 'Portfolio',
  profile: 'Profil',
  search: 'Recherche',
};
