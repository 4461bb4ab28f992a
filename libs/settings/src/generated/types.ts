/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** What isn't named stays as it is. */
export type ProfileUpdateInput = {
  description?: string | null | undefined;
  is_public?: boolean | null | undefined;
  username?: string | null | undefined;
};

export type GetUserLanguageQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUserLanguageQuery = { me: { language: string } | null };

export type GetProfileVisibilityQueryVariables = Exact<{ [key: string]: never; }>;


export type GetProfileVisibilityQuery = { getMyProfile: { id: number, is_public: boolean } | null };

export type UpdateProfileVisibilityMutationVariables = Exact<{
  username: string;
  payload: ProfileUpdateInput;
}>;


export type UpdateProfileVisibilityMutation = { profile: { id: number, is_public: boolean } | null };

export type GetUserCurrencyQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUserCurrencyQuery = { location: { currency: string | null } | null, me: { currency: string } | null };

export type GetUserSettingsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUserSettingsQuery = { me: { settings: unknown } | null };
