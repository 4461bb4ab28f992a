import type { ResultOf } from '@graphql-typed-document-node/core';
import { getFullName } from '@korvane/profile';
import type GET_PROFILE from '@korvane/profile/src/generated/documents/GET_PROFILE_DETAILS';
import { stripHTML } from '@korvane/utils';
import { create, createDeferredLink } from './elements';
import type { Look } from './look';
import type { Preview } from './preview';
import { createPlainText } from './rich-text';

type Profile = NonNullable<ResultOf<typeof GET_PROFILE>['profile']>;
export type PreviewedPerson = Pick<
  Profile,
  | 'avatarThumbnails'
  | 'backgroundThumbnails'
  | 'description'
  | 'first_name'
  | 'last_name'
  | 'username'
> &
  Partial<Pick<Profile, 'blocked' | 'country'>>;

/** There is no preview of a person whom the user has blocked. */
export const isPersonShown = <Author extends Pick<PreviewedPerson, 'blocked'>>(
  person: Author | null | undefined,
): person is Author => Boolean(person && !person.blocked);

export const createPicture = (url?: string | null, className = '') =>
  url
    ? create('img', { alt: '', className, fetchPriority: 'high', src: url })
    : create('i', { className });

/** The username is null if the account of the author was deleted. */
export const createUsername = (username: string | null, className = '') =>
  create('p', { className }, username && `@${username}`);

export const describePerson = (
  person: PreviewedPerson | null | undefined,
  counts?: false | Node,
): Preview | undefined => {
  if (!isPersonShown(person)) return undefined;
  const { avatarThumbnails, backgroundThumbnails, description, username } = person;
  return {
    kind: 'person',
    content: [
      // Without the picture itself, which would delay the scripts.
      Boolean(backgroundThumbnails?.length) && create('div', { className: 'cover' }),
      createPicture(avatarThumbnails?.[0]?.url, 'portrait'),
      create('h1', {}, getFullName(person)),
      // With a country, the screen has a higher line here.
      createUsername(username, person.country ? 'high' : ''),
      description &&
        create('div', { className: 'about' }, ...createPlainText(stripHTML(description))),
      counts && create('hr'),
      counts,
    ],
  };
};

/** The numbers of followers and followed people. Only for public profiles. */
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
        createDeferredLink(create('b', {}, String(count)), label),
      ]),
    )
  );
};

const SEPARATOR = '  ·  ';
