/** Loaded later, together with the animation library, which the first screen doesn't need. */
export const loadSlidingToast = () => import('./SlidingToast');
