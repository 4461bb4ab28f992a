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

/** A post that another one shares. */
export type SharedPost = BaseActivityFragment;
/** A post as it is edited. */
export type EditedPost = BaseActivityFragment & Partial<Pick<ActivityFragment, 'reposted'>>;

/** The portfolio on which others are asked for their opinion. */
export interface PostDashboard {
  uuid: string;
  name: string;
  /** Others see shares of the whole in place of amounts. */
  covered: boolean;
  /** Set when the post is sent. */
  link: string;
}

/** A picture that was picked, not sent yet. */
export interface NewAttachment {
  id: number;
  /** Where the device has it, or the address of a GIF. */
  file: string;
  width: number;
  height: number;
  thumbnail: { small: Thumbnail; big: Thumbnail };
  thumbnails: Thumbnail[];
}

/** New ones, and those that the edited post has already; told apart by their ids. */
export type Attachment = NewAttachment | (Media & { file?: undefined });

/** What somebody is writing, as all screens of the composer share it. */
export interface PostForm {
  access_type: ActivityAccess;
  /** That of the system's own posts, too, when one of them is described. */
  activity_type: string;
  reposted: SharedPost | null;
  /** Plain, from before texts had formats. */
  description: string;
  description_delta: Delta;
  securities: PostInstrument[];
  dashboard?: PostDashboard;
  attachments: Attachment[];
  preview_links: PreviewLink[];
  /** Of the links whose preview is part of the post. */
  preview_urls: string[];
  transaction: PostTransaction | null;
  /** The post that is edited; a new one has none. */
  activity?: EditedPost;
  /** What else the edited post carries. */
  data?: Record<string, unknown>;
}

/** What the form for a new post starts with. */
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
