import type { ResultOf } from '@graphql-typed-document-node/core';
import { getFullName } from '@korvane/profile';
import type GET_PROFILE from '@korvane/profile/src/generated/documents/GET_PROFILE_DETAILS';
import { stripHTML } from '@korvane/utils';
import { create, createWish } from './elements';
import type { Look } from './look';
import type { Preview } from './preview';
import { createPlainText } from './rich-text';

type Profile = NonNullable<ResultOf<typeof GET_PROFILE>['profile']>;
export type Person = Pick<
  Profile,
  | 'avatarThumbnails'
  | 'backgroundThumbnails'
  | 'description'
  | 'first_name'
  | 'last_name'
  | 'username'
> &
  Partial<Pick<Profile, 'blocked' | 'country'>>;

/** Of somebody whom the reader has blocked, the application decides what is shown. */
export const isShown = <Somebody extends Pick<Person, 'blocked'>>(
  person: Somebody | null | undefined,
): person is Somebody => Boolean(person && !person.blocked);

export const createPicture = (url?: string | null, className = '') =>
  url
    ? create('img', { alt: '', className, fetchPriority: 'high', src: url })
    : create('i', { className });

/** Posts outlive whoever wrote them. */
export const createUsername = (username: string | null, className = '') =>
  create('p', { className }, username && `@${username}`);

export const describePerson = (
  person: Person | null | undefined,
  counts?: false | Node,
): Preview | undefined => {
  if (!isShown(person)) return undefined;
  const { avatarThumbnails, backgroundThumbnails, description, username } = person;
  return {
    kind: 'person',
    content: [
      // A large picture would keep the scripts waiting.
      Boolean(backgroundThumbnails?.length) && create('div', { className: 'cover' }),
      createPicture(avatarThumbnails?.[0]?.url, 'portrait'),
      create('h1', {}, getFullName(person)),
      // The country will follow on the same line.
      createUsername(username, person.country ? 'high' : ''),
      description &&
        create('div', { className: 'about' }, ...createPlainText(stripHTML(description))),
      counts && create('hr'),
      counts,
    ],
  };
};

/** How many follow somebody and are followed. Of a private profile, the application tells it. */
export const createCounts = (profile: Profile | null | undefined, { t }: Look) => {
  const counts = [
    [profile?.followers_count, t('relations:followers')],
    [profile?.followees_count, t('relations:following')],
  ] as const;
  const shown = counts.filter(([count]) => count);
  return (
    Boolean(profile?.is_public && shown.length) &&
    create(
      'div',
      { className: 'counts' },
      ...shown.flatMap(([count, label], index) => [
        index > 0 && SEPARATOR,
        createWish(create('b', {}, String(count)), label),
      ]),
    )
  );
};

const SEPARATOR = '  ·  ';
