/*
 * Hands out authors for seeded texts, so that the work is spread over the members and fits their
 * languages. The candidates are fixed when findWriters is called, while the number of texts per
 * member grows with each call of the returned method. The choice for one text therefore depends on
 * the texts before it, and callers have to ask in a stable order to get a stable result.
 */
import type { Account } from '../../accounts/account.ts';
import type { WrittenText } from '../texts/text.ts';
import { chance, sortBy } from './chance.ts';

export interface Writers {
  all: readonly Account[];
  /** Chooses an author who speaks the language and hasn't written this text before. */
  of(written: WrittenText, others?: readonly Account[]): Account | undefined;
}

export function findWriters(accounts: readonly Account[]): Writers {
  // Members without a profile and suspended members never become authors.
  const all = accounts.filter(({ profile, suspended }) => profile && !suspended);
  // Lives as long as the returned object and is keyed by the account object, not by its id. Only
  // authors chosen by the method below are counted.
  const counts = new Map<Account, number>();
  return {
    all,
    of({ language, text }, others = []) {
      // The others are compared by identity, so they must be the same objects as in the accounts
      // list and not copies. Members whom the text mentions are left out, because they would be
      // addressing themselves.
      const free = all.filter(
        (account) => !others.includes(account) && !isMentioned(account, text),
      );
      const own = free.filter(({ feed_languages }) => feed_languages[0] === language);
      const able = free.filter(({ feed_languages }) => feed_languages.includes(language));
      // Takes the first group that isn't empty: members whose first language matches, then those
      // who list the language at all, then anybody who is free, whatever they speak. If all three
      // are empty, the pool is empty too and no writer is found.
      const [pool = []] = [own, able, free].filter(({ length }) => length > 0);
      const subject = chance(text);
      // The score is the number of texts so far plus up to three points of luck. Two texts and a
      // draw of 0.1 give 2.3, no text and a draw of 0.9 give 2.7, so the count doesn't decide
      // alone and the authors don't simply take turns.
      const [writer] = sortBy(
        pool,
        (account) => (counts.get(account) ?? 0) + 3 * chance(account.id, subject),
      );
      // Counted only after the choice, so that it affects the next text and not this one.
      if (writer) {
        counts.set(writer, (counts.get(writer) ?? 0) + 1);
      }
      return writer;
    },
  };
}

function isMentioned({ profile }: Account, text: string): boolean {
  return profile !== null && text.includes(`@${profile.username}`);
}
