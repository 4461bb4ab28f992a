import type { ScreenDescription } from './screen-description';

/**
 * The screens that can be opened above any tab. It is filled later than the stacks are loaded,
 * which is fine because they read it only when they are drawn.
 */
export const SHARED_SCREENS: ScreenDescription[] = [];
