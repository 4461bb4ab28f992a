import type { ActivityFragment, BaseActivityFragment } from '@korvane/activities';
import { createDelta, type Delta } from '@korvane/delta';
import { ActivityAccess, CustomActivityType } from '@korvane/gql';
import type { Thumbnail } from '@korvane/thumbnails';

type Media = NonNullable<BaseActivityFragment['media']>[number];
type PreviewResult = NonNullable<BaseActivityFragment['preview_links']>['results'][number];

export type PostInstrument = NonNullable<
  NonNullable<BaseActivityFragment['securities']>[number]['instrument']
>;
export type PostTransaction = NonNullable<BaseActivityFragment['transaction']>;
export type PreviewLink = Exclude<PreviewResult, { error: string }>;

/** A post that is shared in another post. */
export type SharedPost = BaseActivityFragment;
/** A published post that is being edited. */
export type EditedPost = BaseActivityFragment & Partial<Pick<ActivityFragment, 'reposted'>>;

/** The portfolio about which the post asks for opinions. */
export interface PostDashboard {
  uuid: string;
  name: string;
  /** Others see percentages instead of amounts. */
  covered: boolean;
  /** Set when the post is sent. */
  link: string;
}

/** A picture that is selected, but not uploaded yet. */
export interface NewAttachment {
  id: number;
  /** The path on the device, or the address of a GIF. */
  file: string;
  width: number;
  height: number;
  thumbnail: { small: Thumbnail; big: Thumbnail };
  thumbnails: Thumbnail[];
}

/** A new picture, or one that the edited post already has. */
export type Attachment = NewAttachment | (Media & { file?: undefined });

/** The state of the composer, which all its screens share. */
export interface PostForm {
  access_type: ActivityAccess;
  /** May also be the type of an automatic post, when the user adds a description to it. */
  activity_type: string;
  reposted: SharedPost | null;
  /** The plain text of old posts, without formats. */
  description: string;
  description_delta: Delta;
  securities: PostInstrument[];
  dashboard?: PostDashboard;
  attachments: Attachment[];
  preview_links: PreviewLink[];
  /** The links whose previews belong to the post. */
  preview_urls: string[];
  transaction: PostTransaction | null;
  /** The edited post. Undefined for a new post. */
  activity?: EditedPost;
  /** Further data of the edited post. */
  data?: Record<string, unknown>;
}

/** The initial values for a new post. */
export const defaultPost: PostForm = {
  access_type: ActivityAccess.PUBLIC,
  activity_type: CustomActivityType.GENERAL_QUESTION,
  reposted: null,
  description: '',
  description_delta: createDelta(),
  securities: [],
  dashboard: undefined,
  attachments: [],
  preview_links: [],
  preview_urls: [],
  transaction: null,
};
