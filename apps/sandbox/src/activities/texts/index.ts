import { de } from './de.ts';
import { en } from './en.ts';
import { fr } from './fr.ts';
import { it } from './it.ts';
import type { WrittenPost } from './text.ts';

/** All seeded posts. */
export const writtenPosts: WrittenPost[] = [...en, ...de, ...fr, ...it];
