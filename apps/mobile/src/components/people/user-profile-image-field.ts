/** Which picture of a profile is meant. Texts and route parameters have the same names. */
export const UserProfileImageField = { AVATAR: 'avatar', BACKGROUND: 'background' } as const;
export type UserProfileImageField =
  (typeof UserProfileImageField)[keyof typeof UserProfileImageField];
