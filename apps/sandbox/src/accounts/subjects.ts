import { credentials } from './credentials.ts';
import { accounts } from './operations.ts';
import { registration } from './registration.ts';
import { user } from './user.ts';

/** Registration, signing in, and deleting the account. */
export const membership = [accounts, credentials, registration, user];
