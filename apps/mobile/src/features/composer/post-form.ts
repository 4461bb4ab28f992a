import { FILTER_VALUES } from '@korvane/portfolio';
import type { PostForm } from '../../store/post-form';

export {
  type Attachment,
  defaultPost,
  type EditedPost,
  type NewAttachment,
  type PostDashboard,
  type PostForm,
  type PostInstrument,
  type PostTransaction,
} from '../../store/post-form';

/** What can be added to a post besides its text. */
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

/** The kinds of trades that a post can show. */
export const TRANSACTIONS_FILTERS = [FILTER_VALUES.BUY, FILTER_VALUES.SELL, FILTER_VALUES.DIVIDEND];

export const isEditingActivity = (post: Pick<PostForm, 'activity'>): boolean =>
  Boolean(post.activity?.code);
