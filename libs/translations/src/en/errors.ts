export const errors = {
  offline: 'No internet connection',
  offline_description: 'You need to be connected to internet to use the korvane app',
  online: 'Connection restored',
  social_login: 'Something went wrong during login. Please try again.',
};
