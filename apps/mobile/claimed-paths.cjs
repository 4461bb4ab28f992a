/**
 * Paths of the web application that a phone opens here, since they have a screen. All others stay
 * with the browser: providers lead people back to some of them, and a phone that brings them here
 * instead would break that off. "*" repeats the letter before it, and ".*" stands for any letters.
 */
module.exports = [
  '/',
  '/onboarding/*',
  '/notifications/*',
  '/abonnements/.*',
  '/u/.*',
  '/database/.*',
  '/search/*',
  '/markets/*',
  '/markets/.*',
  '/dashboard/*',
  '/dashboard/.*',
  '/settings/*',
  '/settings/notifications/*',
  '/referral/*',
  '/activity/.*',
  '/login/*',
  '/registration/*',
  '/forgot-password/*',
  '/reset-password/*',
  '/verify-user/*',
  '/verify-email/*',
  '/portfolio-import/bank/*',
];
