import { readerOf } from '../activities/reader.ts';
import type { SignedIn } from '../api/subject.ts';
import { seedOf } from '../market/walk.ts';
import type { Happening, Kind } from './happening.ts';
import { findHappenings } from './happenings.ts';

/** A notice in the list. */
export interface Notice {
  id: number;
  created: string;
  /** The newest first. */
  happenings: Happening[];
  kind: Kind;
  read: boolean;
  /** Accounts, each once. */
  senders: string[];
  viewed: boolean;
}

/** Which notices a member has read. Later events make them unread again. */
export interface NoticeMarks {
  owner: string;
  /** The time of the newest event when the notice was opened, by the id of the notice. */
  read: Record<string, string>;
  /** All events until this time are read. */
  readUntil: string;
  viewedUntil: string;
}

declare module '../state/state.ts' {
  interface State {
    noticeMarks: NoticeMarks[];
  }
}

/** Marks all events until this time as read. */
export function createMarks(owner: string, until = ''): NoticeMarks {
  return { owner, read: {}, readUntil: until, viewedUntil: until };
}

/** A notice of this kind needs at least two senders. */
const OF_MANY: Kind = 'COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS';

/** The newest first. */
export function noticesOf(context: SignedIn): readonly Notice[] {
  const { account, store } = context;
  const known = store.derive(nothingKnown);
  const notices = known.get(account.id) ?? findNotices(context);
  known.set(account.id, notices);
  return notices;
}

const nothingKnown = () => new Map<string, readonly Notice[]>();

export function marksOf({ account, store }: SignedIn): NoticeMarks {
  return (
    store.state.noticeMarks.find(({ owner }) => owner === account.id) ?? createMarks(account.id)
  );
}

function findNotices(context: SignedIn): Notice[] {
  const marks = marksOf(context);
  const happenings = findHappenings({ ...context, reader: readerOf(context) })
    .reverse()
    .sort((one, other) => (one.created < other.created ? 1 : -Number(one.created > other.created)));
  // The first event of each group is its newest, so the groups are sorted as well.
  const groups = Map.groupBy(happenings, ({ about, kind }) => `${kind} ${about}`);
  return Array.from(groups, ([key, group]): Notice[] => {
    const [newest] = group;
    const senders = [...new Set(group.map(({ sender }) => sender).filter(Boolean))];
    if (!newest || (newest.kind === OF_MANY && senders.length < 2)) {
      return [];
    }
    const { created, isKnown = false, kind } = newest;
    const id = seedOf(`${context.account.id} ${key}`) % 2 ** 31;
    return [
      {
        id,
        created,
        happenings: group,
        kind,
        read: isKnown || created <= marks.readUntil || created <= (marks.read[id] ?? ''),
        senders,
        viewed: isKnown || created <= marks.viewedUntil,
      },
    ];
  }).flat();
}
