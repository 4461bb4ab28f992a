import type { ResultOf } from '@graphql-typed-document-node/core';
import { getRatio, isActivityAnAdCampaign, isRepost, RATIO_VALUE } from '@korvane/activities';
import type GET_ACTIVITY from '@korvane/activities/src/generated/documents/GET_ACTIVITY';
import { getValidDelta, isDeltaValid } from '@korvane/delta';
import { getFullName } from '@korvane/profile';
import { isNotNullish } from '@korvane/utils';
import { getCustomSecurityProps } from '../components/post-card/security-line-parts';
import { create, createLink } from './elements';
import type { Look } from './look';
import { createPicture, createUsername, isPersonShown } from './person';
import type { Preview } from './preview';
import { createText } from './rich-text';

/** The API's own answer: its lists may contain null, which the application's client removes. */
type Post = NonNullable<ResultOf<typeof GET_ACTIVITY>['activity']>;

/** There is no preview of reported posts and of advertisements. */
export const describePost = (post: Post | null | undefined, look: Look): Preview | undefined => {
  const author = post?.profile;
  if (!post || !isPersonShown(author) || post.reported || isActivityAnAdCampaign(post))
    return undefined;
  const { username } = author;
  const card = [
    createPicture(author.avatarThumbnails?.[0]?.url),
    create('div', {}, create('h1', {}, getFullName(author)), createUsername(username)),
  ];
  return {
    kind: 'post',
    bar: username ? createLink('u', username, ...card) : create('div', {}, ...card),
    // For a repost, only the person who shares it. The screen draws the shared post.
    content: isRepost(post) ? [] : createBody(post, look),
  };
};

const createBody = (post: Post, look: Look) => {
  const translated = post.translated?.translated_content;
  const isTranslated = isDeltaValid(translated);
  const text = createText(
    isTranslated ? translated : getValidDelta(post.description_delta, post.description),
  );
  const headline = createHeadline(post, look);
  return [
    create(
      'article',
      { className: post.bookmarked ? 'marked' : '' },
      ...(headline ? [headline, '\n', create('span', { className: 'below' })] : []),
      ...text,
      isTranslated && create('div', { className: 'original' }),
      ...createPictures(post),
    ),
  ];
};

/** The kind of the post, with the instrument that it is about. */
const createHeadline = ({ activity_type: type, data, securities }: Post, { locale, t }: Look) => {
  const instruments = securities?.map((one) => one?.instrument).filter(isNotNullish);
  const { label, custom, symbol, short_name, postLabel } = getCustomSecurityProps({
    t,
    locale,
    type,
    instruments,
    data,
  });
  return (
    label &&
    create(
      'h2',
      {},
      label,
      custom,
      symbol && ' ',
      symbol && createLink('database', symbol, `$${short_name}`),
      postLabel && ` ${postLabel}`,
    )
  );
};

const MAX_PICTURES = 4;

/** Placeholders for the pictures. None if the post has other attachments, which are above them. */
const createPictures = ({ media, preview_links, transaction }: Post) => {
  if (transaction || preview_links?.results.some(isNotNullish)) return [];
  return (media ?? [])
    .filter(isNotNullish)
    .slice(0, MAX_PICTURES)
    .map(({ thumbnails }, _, { length }) => {
      const [size] = thumbnails ?? [];
      const place = create('i', { className: length > 1 ? 'tile' : 'picture' });
      if (length === 1 && size) place.style.aspectRatio = String(RATIO_VALUE[getRatio(size)]);
      return place;
    });
};
