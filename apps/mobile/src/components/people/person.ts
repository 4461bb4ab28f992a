import type { Named } from '@korvane/profile';
import {
  getProfileSmallAvatar,
  getProfileSmallBackground,
  getThumbnail,
  type ProfilePictures,
  type Thumbnail,
} from '@korvane/thumbnails';
import { pick } from 'es-toolkit/object';

type Pictures = {
  thumbnail?: ProfilePictures | null;
  /** Some answers have the plain lists in its place. */
  avatarThumbnails?: readonly Thumbnail[] | null;
  backgroundThumbnails?: readonly Thumbnail[] | null;
};

/** What is needed to show who somebody is. */
export type Person = Named & Pictures;

const FIELDS = [
  'avatarThumbnails',
  'first_name',
  'last_name',
  'thumbnail',
  'username',
] as const satisfies (keyof Person)[];

/** What a card shows of somebody of whom more is known. */
export const getPerson = (profile: Person | null | undefined): Person =>
  pick<Person, (typeof FIELDS)[number]>(profile ?? {}, FIELDS);

/** Posts and comments outlive whoever wrote them. */
export const isDeletedProfile = (profile: { username?: string | null }): boolean =>
  profile.username === null;

/** The address of the picture; the empty text for whoever has none. */
export const getSmallAvatar = ({ avatarThumbnails, thumbnail }: Pictures): string =>
  getProfileSmallAvatar(thumbnail) || (getThumbnail(avatarThumbnails)?.url ?? '');

/** The address of the picture above the profile; the empty text for whoever has none. */
export const getSmallBackground = ({ backgroundThumbnails, thumbnail }: Pictures): string =>
  getProfileSmallBackground(thumbnail) || (getThumbnail(backgroundThumbnails)?.url ?? '');
