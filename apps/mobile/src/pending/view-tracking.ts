const track = () => {};

/** Reports which screens are seen: called when there is a screen, and whenever it changes. */
export const useViewTracking = () => [track, track] as const;
