export const navigation = {
  back: 'Indietro',
  community: 'Community',
  go_to_portfolio: 'Vai al tuo portafoglio',
  home: 'Home',
  markets: 'Mercati',
  portfolio: 'Portfolio',
  profile: 'Profilo',
  search: 'Cerca',
};
