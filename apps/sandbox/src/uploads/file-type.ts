/** By how their content begins; what a file is called proves nothing. */
const SIGNATURES: [type: string, begin: RegExp][] = [
  ['application/pdf', /^%PDF-/],
  ['image/gif', /^GIF8/],
  ['image/jpeg', /^\xff\xd8\xff/],
  ['image/png', /^\x89PNG\r\n/],
  ['image/webp', /^RIFF.{4}WEBP/s],
  // Tables of transactions come in many encodings. Only those that say so have zero bytes.
  ['text/csv', /^(\xff\xfe|\xfe\xff|[^\0]+$)/],
];

/** The type of a picture, a document or a table; nothing for everything else. */
export function detectType(content: Buffer): string | undefined {
  const begin = content.toString('latin1', 0, 1024);
  return SIGNATURES.find(([, signature]) => signature.test(begin))?.[0];
}
