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
  /** Some queries return these lists instead. */
  avatarThumbnails?: readonly Thumbnail[] | null;
  backgroundThumbnails?: readonly Thumbnail[] | null;
};

/** The fields of a profile that are needed to show its name and pictures. */
export type ProfileIdentity = Named & Pictures;

const FIELDS = [
  'avatarThumbnails',
  'first_name',
  'last_name',
  'thumbnail',
  'username',
] as const satisfies (keyof ProfileIdentity)[];

/** Only the fields of a profile that a card needs. */
export const getPerson = (profile: ProfileIdentity | null | undefined): ProfileIdentity =>
  pick<ProfileIdentity, (typeof FIELDS)[number]>(profile ?? {}, FIELDS);

/** Posts and comments of a deleted profile remain. */
export const isDeletedProfile = (profile: { username?: string | null }): boolean =>
  profile.username === null;

/** URL of the profile picture, or an empty string. */
export const getSmallAvatar = ({ avatarThumbnails, thumbnail }: Pictures): string =>
  getProfileSmallAvatar(thumbnail) || (getThumbnail(avatarThumbnails)?.url ?? '');

/** URL of the picture at the top of the profile, or an empty string. */
export const getSmallBackground = ({ backgroundThumbnails, thumbnail }: Pictures): string =>
  getProfileSmallBackground(thumbnail) || (getThumbnail(backgroundThumbnails)?.url ?? '');
