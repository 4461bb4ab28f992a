import type { Advertising } from '@korvane/activities';
import { adTrackers } from './ad-trackers';

/** Advertisements are at position 2 of the feed, then at 7, 14, 21 and so on. */
const FIRST = 2;
const INTERVAL = 7;

/** Inserts advertisements between the posts of a page, as long as there are any. */
export const injectAdsToFeed: Advertising['injectAdsToFeed'] = ({ feed, ads = [], offset = 0 }) => {
  const waiting = [...ads];
  const place = (code: string) => {
    adTrackers.list.set(code);
    return code;
  };
  const [only] = feed;
  if (feed.length === 1 && only && waiting[0]) return [only, place(waiting[0])];

  let placed = 0;
  return feed.flatMap((code, index) => {
    const position = offset + index + 1;
    const isOpen = (offset === 0 && position === FIRST) || (position + placed) % INTERVAL === 0;
    const ad = isOpen && waiting.shift();
    if (!ad || feed.includes(ad)) return code;
    placed += 1;
    return [place(ad), code];
  });
};
