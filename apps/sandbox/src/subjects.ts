import { membership } from './accounts/subjects.ts';
import { activities } from './activities/subjects.ts';
import { createAdvertising } from './advertising/operations.ts';
import { analysis } from './analysis/operations.ts';
import { connecting } from './connections/subjects.ts';
import { instruments } from './instruments/subjects.ts';
import { invitations } from './links/invitations.ts';
import { shortLinks } from './links/short-links.ts';
import { notices } from './notifications/operations.ts';
import { onboarding } from './onboarding/operations.ts';
import { tooltips } from './onboarding/tooltips.ts';
import { people } from './people/subjects.ts';
import { portfolios } from './portfolios/subjects.ts';
import { notifications } from './settings/notifications.ts';
import { settings } from './settings/operations.ts';
import { duplicates } from './statements/duplicates.ts';
import { statements } from './statements/operations.ts';
import { uploads } from './uploads/operations.ts';
import { watchlists } from './watchlists/operations.ts';

/** The subjects of the API, except those that need parts of the server. */
export const createSubjects = () => [
  ...activities,
  createAdvertising(),
  analysis,
  ...connecting,
  duplicates,
  ...instruments,
  invitations,
  ...membership,
  notices,
  notifications,
  onboarding,
  ...people,
  ...portfolios,
  settings,
  shortLinks,
  statements,
  tooltips,
  uploads,
  watchlists,
];
