/** A device's photos are shown by the application itself. */
export const choosePicture: (() => Promise<string | undefined>) | undefined = undefined;
