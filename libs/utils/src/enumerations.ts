/** The sign of a return, which decides its colour. Zero counts as positive. */
export const ReturnState = { NEGATIVE: 'negative', POSITIVE: 'positive' } as const;
export type ReturnState = (typeof ReturnState)[keyof typeof ReturnState];

/** Stands for a value that this version of the application doesn't know. */
export const Unknown = { Unknown: 'Unknown' } as const;
export type Unknown = (typeof Unknown)[keyof typeof Unknown];

export const VideoExtension = { MP4: 'mp4', WEBM: 'webm' } as const;
export type VideoExtension = (typeof VideoExtension)[keyof typeof VideoExtension];

export const VideoMimeType = { WEBM: 'video/webm', MP4: 'video/mp4' } as const;
export type VideoMimeType = (typeof VideoMimeType)[keyof typeof VideoMimeType];

export const CAPITAL_LOWERCASE_NUMERIC_CHARS =
  'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/**
 * Creates a type guard for the values of an enumeration. Ignores keys that begin with a digit:
 * numeric enumerations have them to find the name of a number.
 */
export const createEnumTypeguard = <Enumeration extends object>(enumeration: Enumeration) => {
  const members = Object.entries(enumeration).flatMap(([key, value]) =>
    /^\d/.test(key) ? [] : [value],
  );
  return (value: unknown): value is Enumeration[keyof Enumeration] => members.includes(value);
};
