import * as drafts from './drafts';
import * as helpers from './helpers';
import * as settings from './settings';
import * as tracking from './tracking';
import * as user from './user';

/** Each takes the store's state; code outside components reads through them. */
const selectors = { helpers, settings, tracking, user, drafts };
export default selectors;
