import type { Market } from '../market/market.ts';

/** Somebody or something that a text names. */
export interface Mention {
  /** The same once more: `#economy`, or the tag that stands for it in a text without formats. */
  scheme: string;
  type: string;
  /** A name. Of an instrument, the ticker, which is shown, and the symbol, which is opened. */
  value: string;
}

const TAG = /<(\w+):([^>]*)>/g;

export function createMention(type: string, value: string): Mention {
  return { scheme: type === 'hashtag' ? `#${value}` : `<${type}:${value}>`, type, value };
}

/** What is wrong with the mentions that somebody sent: "$AAPL" must not open Bitcoin. */
export function checkMentions(mentions: readonly Mention[], { find }: Market): false | string {
  const isTrue = ({ scheme, type, value }: Mention) => {
    const symbol = String(value).split(':').slice(1).join(':');
    return (
      scheme === createMention(type, value).scheme &&
      (type !== 'security' || value === `${find(symbol)?.ticker ?? ''}:${symbol}`)
    );
  };
  return !mentions.every(isTrue) && 'A mention opens something else than it shows.';
}

/** The same for a text without formats. */
export function checkTags(text: string, market: Market): false | string {
  const tags = Array.from(text.matchAll(TAG), ([, type = '', value = '']) =>
    createMention(type, value),
  );
  return checkMentions(tags, market);
}
