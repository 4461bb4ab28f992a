import type { Market } from '../market/market.ts';

/** A mention in a text. */
export interface Mention {
  /** The displayed form, such as `#economy`, or the tag in a text without formats. */
  scheme: string;
  type: string;
  /** The name; for an instrument, the displayed ticker and the symbol that is opened. */
  value: string;
}

const TAG = /<(\w+):([^>]*)>/g;

export function createMention(type: string, value: string): Mention {
  return { scheme: type === 'hashtag' ? `#${value}` : `<${type}:${value}>`, type, value };
}

/** Finds mentions whose text and target differ: "$AAPL" must not open Bitcoin. */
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
