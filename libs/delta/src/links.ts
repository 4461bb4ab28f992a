import { LinkifyIt, type Match } from 'linkify-it';

const matcher = new LinkifyIt({ fuzzyLink: true }).add('ftp:', null).add('//', null);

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
const isAddress = ({ schema, text }: Match) => schema !== '' || /^www\./i.test(text);
