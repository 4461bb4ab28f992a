import type { ScreenDescription } from './screen-description';

/**
 * The screens that can be opened above any tab. Stacks read the list when they are drawn, so it may
 * be filled after they were loaded.
 */
export const SHARED_SCREENS: ScreenDescription[] = [];
