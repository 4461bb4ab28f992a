import { blocking } from './blocking.ts';
import { following } from './following.ts';
import { lists } from './lists.ts';
import { moderation } from './moderation.ts';
import { profiles } from './profiles.ts';

/** Profiles and the relations between members. */
export const people = [blocking, following, lists, moderation, profiles];
