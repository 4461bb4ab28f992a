import { DETAIL_NOTE, FEED_NOTE } from './configs';
import type { Thumbnail, ThumbnailSizes } from './thumbnail';

type Thumbnails = readonly Thumbnail[] | null | undefined;
type Optional<T> = T | null | undefined;

export const getThumbnail = (list: Thumbnails) => list?.[0] ?? null;

/** Returns thumbnails by their purpose, or if they have none, by their height and width. */
export const getThumbnailsObject = (list: Thumbnails): Record<string, Thumbnail> =>
  Object.fromEntries((list ?? []).map((thumbnail) => [getKey(thumbnail), thumbnail]));

const getKey = ({ config, ...thumbnail }: Thumbnail) => {
  const { height, width } = config ?? thumbnail;
  return config?._note || `${height}x${width}`;
};

/** Some answers of the API contain only the address of a picture. */
type Small = { small?: { url: string } | null };
export type ProfilePictures = { avatar?: Small | null; background?: Small | null };

const getSmallThumbnail = (sizes: Optional<Small>) => sizes?.small?.url ?? '';
const getBigThumbnail = (sizes: Optional<ThumbnailSizes>) => sizes?.big?.url ?? '';

export const getProfileSmallAvatar = (thumbnail: Optional<ProfilePictures>) =>
  getSmallThumbnail(thumbnail?.avatar);

export const getProfileSmallBackground = (thumbnail: Optional<ProfilePictures>) =>
  getSmallThumbnail(thumbnail?.background);

export const getActivityThumbnails = (list: Thumbnails): ThumbnailSizes => {
  const { [FEED_NOTE]: small, [DETAIL_NOTE]: big } = getThumbnailsObject(list);
  return { small, big };
};

export const getActivitySmallThumbnail = getSmallThumbnail;
export const getActivityBigThumbnail = getBigThumbnail;
