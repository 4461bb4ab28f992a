export const navigation = {
  back: 'Zurück',
  community: 'Community',
  go_to_portfolio: 'Zu Deinem Portfolio',
  home: 'Home',
  markets: 'Märkte',
  portfolio: 'Portfolio',
  profile: 'Profil',
  search: 'Suche',
};
