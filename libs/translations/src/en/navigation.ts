export const navigation = {
  back: 'Back',
  community: 'Community',
  home: 'Home',
  markets: 'Markets',
  portfolio: 'Portfolio',
  profile: 'Profile',
  search: 'Search',
};
