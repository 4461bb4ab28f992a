import { LinkifyIt, type Match } from 'linkify-it';

const matcher = new LinkifyIt({ fuzzyLink: true }).add('ftp:', null).add('//', null);

/** Part of every address. Few texts have it, and the whole search costs a slow phone a moment. */
const HINT = /[.:@/]\S/;

/** Finds web and mail addresses in a text. */
export const linkMatcher = {
  match(text: string): Match[] | null {
    if (!HINT.test(text)) return null;
    const matches = matcher.match(text)?.filter(isMeant) ?? [];
    return matches.length > 0 ? matches : null;
  },
};

/** Without a protocol only "www." tells an address from the ticker of a stock, such as "ABC.DE". */
const isMeant = ({ schema, text }: Match) => schema !== '' || /^www\./i.test(text);
