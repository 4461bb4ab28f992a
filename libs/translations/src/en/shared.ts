export const shared = {
  logout: 'Log out',
  try_again: 'Try again',
};
