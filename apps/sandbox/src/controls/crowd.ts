import { type Account, createAccount, createProfile } from '../accounts/account.ts';
import { createRelationId, type Follow } from '../people/relations.ts';
import { members } from '../seed/members.ts';
import type { State } from '../state/state.ts';

/** Creates new members who follow this one, or request to. */
export function addFollowers(
  state: State,
  followee: Account,
  count: number,
  now: Date,
  status: Follow['status'] = 'accepted',
) {
  const created = now.toISOString();
  const lastNames = members.map(({ name }) => name.replace(/^\S+ /, ''));
  const first = state.accounts.length;
  for (let number = first; number < first + count; number += 1) {
    const { country, face, languages, name = '' } = members[number % members.length] ?? {};
    const [first_name = ''] = name.split(' ');
    const username = `${first_name}.${number}`
      .normalize('NFD')
      .replace(/[^\w.]/g, '')
      .toLowerCase();
    const follower = createAccount(`${username}@members.example`, now, {
      country,
      feed_languages: languages,
      first_name,
      language: languages?.[0],
      last_name: lastNames[Math.floor(number / members.length) % members.length],
      profile: createProfile({
        avatar: face ? `/faces/${face.replace(/\d+$/, String(number))}.svg` : null,
        is_public: true,
        username,
      }),
    });
    state.accounts.push(follower);
    state.follows.push({
      id: createRelationId(),
      created,
      followee: followee.id,
      follower: follower.id,
      send_notification: false,
      status,
    });
  }
}
