export const navigation = {
  back: 'Back',
  community: 'Community',
  go_to_portfolio: 'Go to your portfolio',
  home: 'Home',
  markets: 'Markets',
  portfolio: 'Portfolio',
  profile: 'Profile',
  search: 'Search',
};
