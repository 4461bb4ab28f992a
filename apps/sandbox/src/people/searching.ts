import type { Account } from '../accounts/account.ts';
import { fold } from '../fold.ts';

/**
 * Whether each searched word is in the user name or at the beginning of a name; true without a
 * search.
 */
export function matches({ first_name, last_name, profile }: Account, search?: string | null) {
  const names = wordsOf(`${first_name} ${last_name} ${profile?.username}`);
  const whole = fold(profile?.username ?? '');
  return wordsOf(search ?? '').every(
    (word) => whole.includes(word) || names.some((name) => name.startsWith(word)),
  );
}

const wordsOf = (text: string) => fold(text).match(/[^\s@.,_-]+/g) ?? [];
