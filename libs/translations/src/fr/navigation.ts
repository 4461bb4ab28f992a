export const navigation = {
  back: 'Retour',
  community: 'Communauté',
  home: 'Accueil',
  markets: 'Marchés',
  portfolio: 'Portfolio',
  profile: 'Profil',
  search: 'Recherche',
};
