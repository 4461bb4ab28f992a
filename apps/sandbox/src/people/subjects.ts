import { blocking } from './blocking.ts';
import { following } from './following.ts';
import { lists } from './lists.ts';
import { moderation } from './moderation.ts';
import { profiles } from './profiles.ts';

/** What members show of themselves, and have to do with each other. */
export const people = [blocking, following, lists, moderation, profiles];
