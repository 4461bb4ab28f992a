import { createCover } from '../accounts/cover.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import { SHARE_VIEWED } from '../events/names.ts';
import { findOwn } from './own-portfolios.ts';
import type { Share } from './portfolio.ts';
import { createCode } from './share-codes.ts';

interface Options {
  covered?: boolean | null;
  covered_author?: boolean | null;
}

/** The application distinguishes the two kinds by these lengths. */
const CODE_LENGTHS = { all: 11, single: 10 };

export const sharing: Subject = {
  open: {
    getSharedDashboardEventsCount: (
      { code, event_name }: { code: string; event_name: string },
      { store },
    ) =>
      event_name === SHARE_VIEWED
        ? (store.state.shares.find((share) => share.code === code)?.views ?? 0)
        : 0,
  },
  signedIn: {
    shareAggregatedDashboard: ({ payload }: { payload: Options }, context) =>
      share(null, payload, context),
    shareDashboard({ payload, uuid }: { payload?: Options | null; uuid: string }, context) {
      const portfolio = findOwn((other) => other.uuid === uuid, context.account, context);
      return share(portfolio.uuid, payload ?? {}, context);
    },
  },
};

/**
 * Sharing the same portfolio with the same options again gives the same code, so that its views are
 * counted together.
 */
function share(
  portfolio: string | null,
  { covered, covered_author }: Options,
  { account, store }: SignedIn,
): Share {
  const known = store.state.shares.find(
    (other) =>
      other.owner === account.id &&
      other.portfolio === portfolio &&
      (other.cover !== null) === Boolean(covered) &&
      other.hides_author === Boolean(covered_author),
  );
  if (known) {
    return known;
  }
  const created: Share = {
    code: createCode(portfolio ? CODE_LENGTHS.single : CODE_LENGTHS.all),
    cover: covered ? createCover() : null,
    hides_author: Boolean(covered_author),
    owner: account.id,
    portfolio,
    views: 0,
  };
  store.change(({ shares }) => shares.push(created));
  return created;
}
