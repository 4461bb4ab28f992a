import type { CropMode } from '@korvane/gql';
import type { ResizeMode } from '@korvane/gql';
import type { UserLanding } from '@korvane/gql';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type TokenInput = {
  email: string;
  password: string;
  username?: string | null | undefined;
};

export type UserIdQueryVariables = Exact<{ [key: string]: never; }>;


export type UserIdQuery = { me: { id: number } | null };

export type BaseUserQueryVariables = Exact<{ [key: string]: never; }>;


export type BaseUserQuery = { me: { id: number, created: string, language: string, email: string, country: { code: string } | null } | null };

export type GetTokenQueryVariables = Exact<{
  payload: TokenInput;
}>;


export type GetTokenQuery = { getToken: { token: string } | null };

export type GetUserQueryVariables = Exact<{
  isLoggedIn?: boolean | null | undefined;
  withLocation?: boolean | null | undefined;
}>;


export type GetUserQuery = { me?: { currency: string, email: string, first_name: string, id: number, tags: Array<string>, language: string, last_name: string, multi_accounts: boolean, name: string, settings: unknown, landing: UserLanding | null, created: string, tax_rate: number | null, taxes_enabled: boolean, country: { name: string, code: string } | null } | null, feedSettings?: { languages: Array<string | null> | null } | null, profile?: { id: number, first_name: string, last_name: string, username: string, verified: boolean, is_public: boolean, is_moderator: boolean, description: string | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } | null, onboarding?: { status: string | null } | null, location?: { country: string | null, currency: string | null } | null };
