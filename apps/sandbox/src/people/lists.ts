import type { Account } from '../accounts/account.ts';
import { refuse } from '../api/input.ts';
import { type Page, pageOf } from '../api/page.ts';
import type { ApiContext, Subject } from '../api/subject.ts';
import type { Store } from '../state/store.ts';
import { findByUsername, profileIdOf } from './finding.ts';
import { countFollows, findBlock, isOpenTo, isShown, viewerOf } from './relations.ts';
import { matches } from './searching.ts';

interface Wanted extends Page {
  bookmark_activity?: string | null;
  /** The id of a profile, whose followers are listed. */
  followed_by?: number | null;
  /** The id of a profile; the members whom it follows are listed. */
  follows?: number | null;
  is_public?: boolean | null;
  isin?: string | null;
  languages?: (string | null)[] | null;
  ordering?: string | null;
  profileIdToExcludeBlockers?: number | null;
  search?: string | null;
  username?: string | null;
  username__iexact?: string | null;
  username__istartswith?: string | null;
  username__search?: string | null;
  verified?: boolean | null;
}

export const lists: Subject = {
  open: {
    getProfiles: (wanted: Wanted, context) => list(findMembers(wanted, context), wanted),
    /** Members who follow both the caller and another member; empty for guests. */
    mutualProfiles(wanted: Wanted & { username?: string | null }, context) {
      const viewer = viewerOf(context);
      const other = findByUsername(context.store.state, wanted.username ?? '');
      const theirs = other && viewer ? listFollows('follower', other, context) : [];
      const own = new Set(viewer && listFollows('follower', viewer, context));
      return list(
        theirs.filter((member) => own.has(member) && matches(member, wanted.search)),
        wanted,
      );
    },
  },
  signedIn: {
    /**
     * Members who use one of the reader's languages come first, then all others, each group by the
     * number of followers. If the request names languages, the others are left out.
     */
    getFollowSuggestions(wanted: Wanted, context) {
      const { account, store } = context;
      const { accounts, blocks, follows } = store.state;
      const isReadable = ({ language }: Account) =>
        (wanted.languages ?? account.feed_languages).includes(language);
      const known = new Set([
        account.id,
        ...follows
          .filter(({ follower }) => follower === account.id)
          .map(({ followee }) => followee),
        ...blocks.filter(({ blocker }) => blocker === account.id).map(({ blocked }) => blocked),
        ...blocks.filter(({ blocked }) => blocked === account.id).map(({ blocker }) => blocker),
      ]);
      const strangers = accounts.filter((member) => isShown(member) && !known.has(member.id));
      const found = sortByFollowers(strangers, store);
      const others = wanted.languages ? [] : found.filter((member) => !isReadable(member));
      return list([...found.filter(isReadable), ...others], wanted);
    },
  },
};

const list = (members: Account[], page: Page) => ({
  count: members.length,
  results: pageOf(members, page),
});

function findMembers(wanted: Wanted, context: ApiContext): Account[] {
  const { bookmark_activity, followed_by, follows, ordering } = wanted;
  refuse({
    bookmark_activity: Boolean(bookmark_activity) && 'Bookmarks are private.',
    ordering: Boolean(ordering) && 'This list can’t be sorted in another way.',
  });
  const { store } = context;
  const isWanted = createFilter(wanted, context);
  if (!followed_by && !follows) {
    return sortByFollowers(store.state.accounts.filter(isShown).filter(isWanted), store);
  }
  const found = [
    ...(followed_by ? [listOfProfile('follower', followed_by, context)] : []),
    ...(follows ? [listOfProfile('followee', follows, context)] : []),
  ];
  const [first = [], ...others] = found;
  return first.filter(
    (member) => others.every((other) => other.includes(member)) && isWanted(member),
  );
}

function createFilter(wanted: Wanted, context: ApiContext) {
  const { state } = context.store;
  const viewer = viewerOf(context);
  const { isin, is_public, languages, profileIdToExcludeBlockers: avoided, verified } = wanted;
  const withName = (
    text: string | null | undefined,
    is: (name: string, text: string) => boolean,
  ) => (text ? (name: string) => is(name.toLowerCase(), text.toLowerCase()) : () => true);
  const names = [
    withName(wanted.username, (name, text) => name === text),
    withName(wanted.username__iexact, (name, text) => name === text),
    withName(wanted.username__istartswith, (name, text) => name.startsWith(text)),
    withName(wanted.username__search, (name, text) => name.includes(text)),
  ];
  // Leaves out members who have blocked the caller. For another profile, this would reveal who has
  // blocked it.
  const avoiding = viewer && profileIdOf(viewer) === avoided ? viewer : undefined;
  return (member: Account) =>
    matches(member, wanted.search) &&
    names.every((is) => is(member.profile?.username ?? '')) &&
    (is_public ?? member.profile?.is_public) === member.profile?.is_public &&
    (verified ?? member.profile?.verified) === member.profile?.verified &&
    (!languages?.length || languages.includes(member.language)) &&
    !findBlock(member, avoiding, state) &&
    (!isin ||
      (isOpenTo(member, viewer, state) &&
        member.watchlist.items.some((item) => item.isin === isin)));
}

function listOfProfile(wanted: 'followee' | 'follower', id: number, context: ApiContext) {
  const owner = context.store.state.accounts.find((account) => profileIdOf(account) === id);
  return owner ? listFollows(wanted, owner, context) : [];
}

/**
 * The followers of a member, or the followed members, the newest first; empty if the reader can't
 * see them.
 */
function listFollows(wanted: 'followee' | 'follower', owner: Account, context: ApiContext) {
  const { state } = context.store;
  if (!isShown(owner) || !isOpenTo(owner, viewerOf(context), state)) {
    return [];
  }
  const other = wanted === 'follower' ? 'followee' : 'follower';
  const members = new Map(state.accounts.filter(isShown).map((account) => [account.id, account]));
  return state.follows
    .filter((follow) => follow.status === 'accepted' && follow[other] === owner.id)
    .flatMap((follow) => members.get(follow[wanted]) ?? [])
    .reverse();
}

function sortByFollowers(members: Account[], store: Store): Account[] {
  const { followers } = store.derive(countFollows);
  const countOf = ({ id }: Account) => followers.get(id) ?? 0;
  return members.toSorted((one, other) => countOf(other) - countOf(one));
}
