/*
 * Types for the composer's mutations: the inputs, and for each operation its variables and its
 * result. The documents beside this pair them in TypedDocumentNode, which is how a call to mutate
 * gets its types. They exist only at compile time, so an answer isn't checked against them.
 */
import type { CropMode } from '@korvane/gql';
import type { ResizeMode } from '@korvane/gql';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Only activity_type is required. A field may be left out, null or undefined otherwise.
 */
export type ActivityCreateInput = {
  access_type?: string | null | undefined;
  activity_type: string;
  /** The code of the post that is shared. */
  attached?: string | null | undefined;
  /**
   * Both this and description_delta are unknown, so the compiler accepts any shape here.
   */
  data?: unknown;
  description_delta?: unknown;
  isins?: Array<string> | null | undefined;
  preview_links?: Array<string> | null | undefined;
  tags?: Array<string> | null | undefined;
  transaction?: ActivityTransactionInput | null | undefined;
};

/**
 * Both fields are required, unlike most of those of ActivityCreateInput.
 */
export type ActivityCreateMediaInput = {
  activity: string;
  file: string;
};

export type ActivityTransactionInput = {
  covered_amount?: boolean | null | undefined;
  id?: number | null | undefined;
};

export type CreateActivityMutationVariables = Exact<{
  payload: ActivityCreateInput;
}>;


/**
 * The activity may be null even if the request itself succeeds, so check it before reading the
 * code.
 */
export type CreateActivityMutation = { activity: { code: string, activity_type: string } | null };

export type CreateMediaActivityMutationVariables = Exact<{
  payload: ActivityCreateMediaInput;
}>;


/**
 * Nulls are possible at several levels: the whole result, the file, the thumbnail, each of its two
 * sizes and their config. Only the id is certain once there is a result.
 */
export type CreateMediaActivityMutation = { createMediaActivity: { file: string | null, id: number, thumbnail: { big: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null, small: { height: number, url: string, width: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null } | null } | null, thumbnails: Array<{ url: string, width: number, height: number, config: { _note: string | null, crop: CropMode | null, height: number, mode: ResizeMode | null, width: number } | null }> | null } | null };

export type DeleteMediaActivityMutationVariables = Exact<{
  id?: number | null | undefined;
}>;


export type DeleteMediaActivityMutation = { deleteMediaActivity: boolean | null };

export type CreatePreviewMutationVariables = Exact<{
  /**
   * A single string is allowed too, as GraphQL turns a single value into a list of one.
   */
  urls: Array<string | null | undefined> | string;
}>;


/**
 * Each result is either an error or a preview, and one answer can mix both, so callers filter with
 * isPreviewLinkSuccess. The original_url of a preview may be null, which is why the hook falls
 * back to an empty string when it compares links.
 */
export type CreatePreviewMutation = { response: { results: Array<
      | { url: string, error: string, error_code: number | null }
      | { url: string, title: string | null, site_name: string | null, description: string | null, media_type: string | null, content_type: string | null, domain: string | null, original_url: string | null, videos: Array<{ url: string | null, secure_url: string | null, type: string | null, width: number | null, height: number | null }> | null, images: Array<{ url: string, width: number | null, height: number | null }> | null, favicons: Array<{ url: string, width: number | null, height: number | null }> | null }
    > } | null };
