import { isPreviewLinkSuccess } from '@korvane/activities';
import { type Delta, getMentionsFromDelta, getValidDelta } from '@korvane/delta';
import type { EditedActivity } from './edited-entity';

const hasLink = ({ ops }: Delta, url: string) =>
  ops.some(({ attributes, insert }) => attributes?.link === url || insert.includes(url));

const hasHashtag = (text: Delta, name: string) =>
  getMentionsFromDelta(text).hashtags.some(({ value }) => value === name);

/**
 * The fields of a post that lose something with its new text. Previews and hashtags are stored beside
 * the text, so without this, the preview of a deleted link would stay, and so would the post on the
 * page of a deleted hashtag.
 */
export const leaveOutRemoved = (post: EditedActivity, text: Delta) => {
  const before = getValidDelta(post.description_delta, post.description);
  const previews = post.preview_links?.results.filter(isPreviewLinkSuccess) ?? [];
  const urls = previews.flatMap(({ original_url }) => original_url ?? []);
  const names = post.tags?.map(({ name }) => name) ?? [];
  const preview_links = urls.filter((url) => hasLink(text, url) || !hasLink(before, url));
  const tags = names.filter((name) => hasHashtag(text, name) || !hasHashtag(before, name));
  return {
    ...(preview_links.length < urls.length && { preview_links }),
    ...(tags.length < names.length && { tags }),
  };
};
