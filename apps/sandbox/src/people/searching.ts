import type { Account } from '../accounts/account.ts';

/** Whether each word of the search begins one of a member's names; without a search everybody does. */
export function matches({ first_name, last_name, profile }: Account, search?: string | null) {
  const names = wordsOf(`${first_name} ${last_name} ${profile?.username}`);
  const whole = plain(profile?.username ?? '');
  return wordsOf(search ?? '').every(
    (word) => whole.includes(word) || names.some((name) => name.startsWith(word)),
  );
}

const wordsOf = (text: string) => plain(text).match(/[^\s@.,_-]+/g) ?? [];

/** People type without accents, and without capitals. */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
