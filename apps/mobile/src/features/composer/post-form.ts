import { FILTER_VALUES } from '@korvane/portfolio';
import type { PostForm } from '../../store/post-form';

export {
  type Attachment,
  AttachmentType,
  defaultPost,
  type EditedPost,
  type NewAttachment,
  type PostDashboard,
  type PostForm,
  type PostInstrument,
  type PostTransaction,
  type PreviewLink,
  type SharedPost,
} from '../../store/post-form';

/** The fields of a post that is being written. */
export const PostFormField = {
  ACCESS: 'access_type',
  TYPE: 'activity_type',
  REPOSTED: 'reposted',
  DESCRIPTION: 'description',
  SECURITIES: 'securities',
  DASHBOARD: 'dashboard',
  ATTACHMENTS: 'attachments',
  ACTIVITY: 'activity',
  DATA: 'data',
  DESCRIPTION_DELTA: 'description_delta',
  PREVIEW_LINKS: 'preview_links',
  PREVIEW_URLS: 'preview_urls',
  TRANSACTION: 'transaction',
} as const satisfies Record<string, keyof PostForm>;
export type PostFormField = (typeof PostFormField)[keyof typeof PostFormField];

/** What can be added to a post, beside its text. */
export const Action = {
  GIF: 'GIF',
  IMAGE: 'IMAGE',
  TRANSACTION: 'TRANSACTION',
  HASHTAG: 'HASHTAG',
  PORTFOLIO: 'PORTFOLIO',
  INVESTMENT_DECISION: 'INVESTMENT_DECISION',
  SHOW_ALL_ACTIONS: 'SHOW_ALL_ACTIONS',
} as const;
export type Action = (typeof Action)[keyof typeof Action];

export const DashboardCoveredType = { ABSOLUTE: 'absolute', RELATIVE: 'relative' } as const;
export type DashboardCoveredType = (typeof DashboardCoveredType)[keyof typeof DashboardCoveredType];

export const MAX_ATTACHMENTS = 10;

/** The trades that a post can show. */
export const TRANSACTIONS_FILTERS = [FILTER_VALUES.BUY, FILTER_VALUES.SELL, FILTER_VALUES.DIVIDEND];

export const isEditingActivity = (post: Pick<PostForm, 'activity'>): boolean =>
  Boolean(post.activity?.code);
