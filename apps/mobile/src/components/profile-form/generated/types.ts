import type { CropMode } from '@korvane/gql';
import type { ResizeMode } from '@korvane/gql';
import type { UserLanding } from '@korvane/gql';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type ProfileCreateInput = {
  is_public?: boolean | null | undefined;
  username: string;
};

export type UserUpdateInput = {
  /** A code of two letters. */
  country?: string | null | undefined;
  currency?: string | null | undefined;
  first_name?: string | null | undefined;
  landing?: UserLanding | null | undefined;
  language?: string | null | undefined;
  last_name?: string | null | undefined;
  multi_accounts?: boolean | null | undefined;
  settings?: unknown;
  tags?: Array<string> | null | undefined;
  tax_rate?: number | null | undefined;
  taxes_enabled?: boolean | null | undefined;
};

export type CreateProfileFlowMutationVariables = Exact<{
  profile: ProfileCreateInput;
  user: UserUpdateInput;
}>;


export type CreateProfileFlowMutation = { profile: { id: number, username: string, first_name: string, last_name: string, verified: boolean, is_moderator: boolean, is_public: boolean, description: string | null, thumbnail: { avatar: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, background: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null } | null, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null, backgroundThumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } | null, user: { first_name: string, last_name: string } | null };
