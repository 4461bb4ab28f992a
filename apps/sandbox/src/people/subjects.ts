import { blocking } from './blocking.ts';
import { following } from './following.ts';
import { lists } from './lists.ts';
import { moderation } from './moderation.ts';

/** What members have to do with each other. */
export const people = [blocking, following, lists, moderation];
