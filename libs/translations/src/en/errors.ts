export const errors = {
  offline: 'No internet connection',
  offline_description: 'You need to be connected to internet to use the korvane app',
  online: 'Connection restored',
  social_login: 'Something went wrong during login. Please try again.',
  storage_failed:
    "Korvane can't store data on this device. Its storage may be full. When you close or reload the app, drafts and settings may be lost, and you may have to sign in again.",
};
