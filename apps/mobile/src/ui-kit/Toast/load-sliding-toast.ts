/** The motion library comes with it, which the first screen does without. */
export const loadSlidingToast = () => import('./SlidingToast');
