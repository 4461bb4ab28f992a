/** On phones, the application shows the photos itself. */
export const choosePicture: (() => Promise<string | undefined>) | undefined = undefined;
