import { onboarding } from '../onboarding/operations.ts';
import { tooltips } from '../onboarding/tooltips.ts';
import { notifications } from '../settings/notifications.ts';
import { settings } from '../settings/operations.ts';
import { uploads } from '../uploads/operations.ts';
import { watchlists } from '../watchlists/operations.ts';
import { credentials } from './credentials.ts';
import { accounts } from './operations.ts';
import { profiles } from './profiles.ts';
import { registration } from './registration.ts';
import { user } from './user.ts';

/** Everything that members do with their own account. */
export const members = [
  accounts,
  credentials,
  notifications,
  onboarding,
  profiles,
  registration,
  settings,
  tooltips,
  uploads,
  user,
  watchlists,
];
