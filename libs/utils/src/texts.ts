import type { Nullish } from './nullish';

/** Whether the text contains the search text, whatever the case; an absent text contains nothing. */
export const isIncludeString = (text: string | Nullish, search: string): boolean =>
  text?.toLowerCase().includes(search.toLowerCase()) ?? false;

/** Lower case that the type follows, for names that are made of enumerations. */
export const toLowerCase = <Text extends string>(text: Text) =>
  text.toLowerCase() as Lowercase<Text>;

export const removeNewLines = (text: string): string => text.replace(/[\r\n]+/g, ' ');

const TAG = /<[/!]?[a-z-][^<>]*>/gi;

/** The text without its markup, also where taking one tag away would leave another. */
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

/** The identifier of the video that a YouTube link leads to; nothing for any other link. */
export const getYoutubeVideoId = (link: string): string | undefined => {
  const id = URL.canParse(link) ? findVideo(new URL(link)) : undefined;
  return id && VIDEO_ID.test(id) ? id : undefined;
};

function findVideo({ hostname, pathname, searchParams }: URL): string | null | undefined {
  const host = hostname.replace(/^(?:www|m|music)\./, '');
  if (host === 'youtu.be') return pathname.slice(1);
  if (host !== 'youtube.com' && host !== 'youtube-nocookie.com') return undefined;
  return pathname === '/watch' ? searchParams.get('v') : VIDEO_PATH.exec(pathname)?.[1];
}
