import { type Delta, trimStartDelta } from '@korvane/delta';
import { CustomActivityType, SystemActivityType } from '@korvane/gql';
import { shareDashboard } from '@korvane/portfolio';
import type { QueryClient } from '@korvane/query';
import { pickBy } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';
import { services } from '../../../store/services';
import { getEditDraftForm } from '../initial-post';
import { getUnchanged } from '../newest-post';
import { defaultPost, type EditedPost, type PostForm } from '../post-form';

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

/** The fields of the form on which each field of an edit depends. */
const SOURCES = {
  access_type: ['access_type'],
  data: ['dashboard'],
  description_delta: ['description_delta'],
  isins: ['securities'],
  preview_links: ['preview_urls'],
  tags: ['description_delta'],
  transaction: ['transaction'],
} satisfies Record<string, (keyof PostForm)[]>;

const isSame = (name: string, one: PostForm, other: PostForm) =>
  SOURCES[name as keyof typeof SOURCES].every((field) => isEqual(one[field], other[field]));

/** Whether two copies of a post agree in what these fields of an edit change. */
export const hasSameFields = (fields: object, one: EditedPost, other: EditedPost) =>
  Object.keys(fields).every((name) => isSame(name, getEditDraftForm(one), getEditDraftForm(other)));

/** Only what the author has changed, because another device may have changed the rest. */
export const getUpdateActivityPayload = async (
  client: QueryClient,
  post: PostForm,
  written: EditorText,
) => {
  const { activity, transaction } = post;
  const before = getUnchanged(post) ?? defaultPost;
  const isOther = transaction?.id !== activity?.transaction?.id;
  const payload = {
    ...(await getPayload(client, post, written)),
    // An edit without a transaction removes the one that the post had.
    transaction: transaction && {
      covered_amount: transaction.covered_amount || transaction.prevent_show_amount,
      ...(isOther && { id: transaction.id }),
    },
  };
  return pickBy(
    payload,
    (_, name) =>
      !isSame(name, post, before) ||
      // A shared portfolio gets a new link with each edit.
      (name === 'data' && Boolean(payload.data.dashboard)),
  );
};
