import { credentials } from './credentials.ts';
import { accounts } from './operations.ts';
import { registration } from './registration.ts';
import { user } from './user.ts';

/** How somebody becomes a member, comes in and leaves. */
export const membership = [accounts, credentials, registration, user];
