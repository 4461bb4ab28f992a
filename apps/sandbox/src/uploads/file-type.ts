/**
 * The types of files by the beginning of their content, because names and types from clients can be
 * wrong.
 */
const SIGNATURES: [type: string, begin: RegExp][] = [
  ['application/pdf', /^%PDF-/],
  ['image/gif', /^GIF8/],
  ['image/jpeg', /^\xff\xd8\xff/],
  ['image/png', /^\x89PNG\r\n/],
  ['image/webp', /^RIFF.{4}WEBP/s],
  // Tables have different encodings. Only UTF-16 contains zero bytes, and begins with a mark.
  ['text/csv', /^(\xff\xfe|\xfe\xff|[^\0]+$)/],
];

/** The type of a picture, a document or a table; undefined for others. */
export function detectType(content: Buffer): string | undefined {
  const begin = content.toString('latin1', 0, 1024);
  return SIGNATURES.find(([, signature]) => signature.test(begin))?.[0];
}
