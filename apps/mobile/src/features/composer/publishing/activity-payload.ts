import { type Delta, trimStartDelta } from '@korvane/delta';
import { CustomActivityType, SystemActivityType } from '@korvane/gql';
import { shareDashboard } from '@korvane/portfolio';
import type { QueryClient } from '@korvane/query';
import { services } from '../../../store/services';
import type { PostForm } from '../post-form';

/** A text from the editor with its hashtags. */
export interface EditorText {
  contents: Delta;
  hashtags: string[];
}

const { OPINION, INVESTMENT_DECISION, PORTFOLIO_FEEDBACK } = CustomActivityType;
const { ADD_WATCHLIST, BUY_TRANSACTION, SELL_TRANSACTION } = SystemActivityType;

/**
 * Only these kinds of posts have instruments of their own; others only mention them in their text.
 */
const TYPES_WITH_INSTRUMENTS: readonly string[] = [
  OPINION,
  INVESTMENT_DECISION,
  ADD_WATCHLIST,
  BUY_TRANSACTION,
  SELL_TRANSACTION,
];

/**
 * The fields that new and edited posts have in common. Shares the post's portfolio, if it has one.
 */
const getPayload = async (
  client: QueryClient,
  post: PostForm,
  { contents, hashtags }: EditorText,
) => ({
  access_type: post.access_type,
  data: { ...post.data, dashboard: await sharePortfolio(client, post) },
  description_delta: trimStartDelta(contents),
  isins: TYPES_WITH_INSTRUMENTS.includes(post.activity_type)
    ? post.securities.map(({ symbol }) => symbol)
    : [],
  preview_links: post.preview_urls,
  tags: hashtags,
});

const sharePortfolio = async (queryClient: QueryClient, { activity_type, dashboard }: PostForm) => {
  if (activity_type !== PORTFOLIO_FEEDBACK || !dashboard) return undefined;
  const { uuid, covered } = dashboard;
  const code = await shareDashboard({ queryClient, store: services.store }, uuid, {
    payload: { covered },
  });
  return { ...dashboard, link: `/dashboard/${code}` };
};

export const getCreateActivityPayload = async (
  client: QueryClient,
  post: PostForm,
  written: EditorText,
) => {
  const { activity_type, reposted, transaction } = post;
  return {
    ...(await getPayload(client, post, written)),
    activity_type,
    attached: reposted?.code,
    ...(transaction && {
      transaction: { id: transaction.id, covered_amount: transaction.covered_amount },
    }),
  };
};

export const getUpdateActivityPayload = async (
  client: QueryClient,
  post: PostForm,
  written: EditorText,
) => {
  const { activity, transaction } = post;
  const isOther = transaction?.id !== activity?.transaction?.id;
  return {
    ...(await getPayload(client, post, written)),
    // An edit without a transaction removes the one that the post had.
    transaction: transaction && {
      covered_amount: transaction.covered_amount || transaction.prevent_show_amount,
      ...(isOther && { id: transaction.id }),
    },
  };
};
