export const navigation = {
  back: 'Indietro',
  community: 'Community',
  home: 'Home',
  markets: 'Mercati',
  portfolio: 'Portfolio',
  profile: 'Profilo',
  search: 'Cerca',
};
