import type { Instrument } from '../market/instrument.ts';
import type { Market } from '../market/market.ts';

/** A mention in a text. */
export interface Mention {
  /** The displayed form, such as `#economy`, or the tag in a text without formats. */
  scheme: string;
  type: string;
  /** The name; for an instrument, the displayed name and the symbol that is opened. */
  value: string;
}

const TAG = /<(\w+):([^>]*)>/g;

export function createMention(type: string, value: string): Mention {
  return { scheme: type === 'hashtag' ? `#${value}` : `<${type}:${value}>`, type, value };
}

/** What a mention shows of an instrument. Most bonds and many funds have no ticker. */
export function shownNameOf(instrument: Instrument | undefined): string {
  return instrument?.ticker || instrument?.short_name || '';
}

/** Finds mentions whose text and target differ: "$AAPL" must not open Bitcoin. */
export function checkMentions(mentions: readonly Mention[], { find }: Market): false | string {
  const isTrue = ({ scheme, type, value }: Mention) => {
    const [shown = '', ...rest] = String(value).split(':');
    const instrument = find(rest.join(':'));
    return (
      scheme === createMention(type, value).scheme &&
      // Older texts have no name in place of a missing ticker.
      (type !== 'security' || [shownNameOf(instrument), instrument?.ticker ?? ''].includes(shown))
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
