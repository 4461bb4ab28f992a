/** The pictures of a profile. Texts and route parameters use the same names. */
export const UserProfileImageField = { AVATAR: 'avatar', BACKGROUND: 'background' } as const;
export type UserProfileImageField =
  (typeof UserProfileImageField)[keyof typeof UserProfileImageField];
