export const navigation = {
  back: 'Back',
  community: 'Community',
  go_to_portfolio: 'Go to your portfolio',
  home: 'Home',
  home_soon: 'What the investors you follow have to say will appear here soon.',
  markets: 'Markets',
  portfolio: 'Portfolio',
  profile: 'Profile',
  profile_soon: 'Your posts and the people who follow you will appear here soon.',
  search: 'Search',
};
