/** Devices shrink a text by themselves. */
export const useFitToLine = () => undefined;
