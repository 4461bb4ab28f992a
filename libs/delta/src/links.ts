import { LinkifyIt, type Match } from 'linkify-it';

const matcher = new LinkifyIt({ fuzzyLink: true }).add('ftp:', null).add('//', null);

/** Finds web and mail addresses in a text. */
export const linkMatcher = {
  match(text: string): Match[] | null {
    const matches = matcher.match(text)?.filter(isMeant) ?? [];
    return matches.length > 0 ? matches : null;
  },
};

/** Without a protocol only "www." tells an address from the ticker of a stock, such as "ABC.DE". */
const isMeant = ({ schema, text }: Match) => schema !== '' || /^www\./i.test(text);
