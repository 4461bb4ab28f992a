import { LinkifyIt, type Match } from 'linkify-it';

/**
 * Without this, only the oldest endings of host names are known, not `.app` or `.berlin`. In
 * "Read this.https://example.com", "this.https" is no host name.
 */
const ANY_ENDING = '[a-z]{2,63}(?!://)';

const matcher = new LinkifyIt({ fuzzyLink: true })
  .add('ftp:', null)
  .add('//', null)
  .tlds(ANY_ENDING, true);

/** Every address matches this. Checked first, because the full search is slow on older phones. */
const POSSIBLE_ADDRESS = /[.:@/]\S/;

/** Finds web and email addresses in a text. */
export const linkMatcher = {
  match(text: string): Match[] | null {
    if (!POSSIBLE_ADDRESS.test(text)) return null;
    const matches = matcher.match(text)?.filter(isAddress) ?? [];
    return matches.length > 0 ? matches : null;
  },
};

/**
 * An address without a protocol must begin with "www.", because "ABC.DE" can be the ticker of a
 * stock.
 */
const isAddress = ({ schema, text }: Match) => schema !== '' || /^www\.[^/]+\./i.test(text);
