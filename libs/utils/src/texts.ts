import type { Nullish } from './nullish';
import { readUrl } from './read-url';

/** Whether the text contains the search text, ignoring upper and lower case. */
export const isIncludeString = (text: string | Nullish, search: string): boolean =>
  text?.toLowerCase().includes(search.toLowerCase()) ?? false;

/**
 * Like `String.toLowerCase`, but keeps the type of literals, for names made of enumeration values.
 */
export const toLowerCase = <Text extends string>(text: Text) =>
  text.toLowerCase() as Lowercase<Text>;

export const removeNewLines = (text: string): string => text.replace(/[\r\n]+/g, ' ');

const TAG = /<[/!]?[a-z-][^<>]*>/gi;

/** Removes HTML tags, repeatedly, because removing one can leave a new one: `<<b>script>`. */
export const stripHTML = (text: string): string => {
  let before = text;
  let after = before.replace(TAG, '');
  while (after !== before) {
    before = after;
    after = before.replace(TAG, '');
  }
  return after;
};

const VIDEO_ID = /^[\w-]{11}$/;
const VIDEO_PATH = /^\/(?:embed|shorts|live)\/([^/]+)/;

/** The id of the video in a YouTube link, or undefined for any other link. */
export const getYoutubeVideoId = (link: string): string | undefined => {
  const url = readUrl(link);
  const id = url && findVideo(url);
  return id && VIDEO_ID.test(id) ? id : undefined;
};

function findVideo({ hostname, pathname, searchParams }: URL): string | null | undefined {
  const host = hostname.replace(/^(?:www|m|music)\./, '');
  if (host === 'youtu.be') return pathname.slice(1);
  if (host !== 'youtube.com' && host !== 'youtube-nocookie.com') return undefined;
  return pathname === '/watch' ? searchParams.get('v') : VIDEO_PATH.exec(pathname)?.[1];
}
