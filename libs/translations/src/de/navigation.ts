export const navigation = {
  back: 'Zurück',
  community: 'Community',
  home: 'Home',
  markets: 'Märkte',
  portfolio: 'Portfolio',
  profile: 'Profil',
  search: 'Suche',
};
