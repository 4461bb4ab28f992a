import * as drafts from './drafts';
import * as helpers from './helpers';
import * as settings from './settings';
import * as tracking from './tracking';
import * as user from './user';

/** Functions of the store's state, also for code outside of components. */
const selectors = { helpers, settings, tracking, user, drafts };
export default selectors;
