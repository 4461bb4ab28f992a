import { createPlainText, createText } from './rich-text';

// The page of these tests is at http://localhost.
test.each([
  ['http://localhost/u/anna?a=b#c', 'http://localhost/u/anna?a=b#c', ''],
  ['http://localhost//example.com/login', 'http://localhost//example.com/login', ''],
  ['http://localhost/\\example.com/login', 'http://localhost//example.com/login', ''],
  ['http://localhost\\@example.com/login', 'http://localhost/@example.com/login', ''],
  ['http://localhost.example.com/login', 'http://localhost.example.com/login', '_blank'],
  ['http://localhost@example.com/login', undefined, undefined],
  ['javascript:alert(location.origin)', undefined, undefined],
])('%s becomes a link to that address only', (text, address, target) => {
  const links = [
    createText({ ops: [{ insert: text, attributes: { link: text } }] }),
    createPlainText(text),
  ].map((nodes) => nodes.find((node) => node instanceof HTMLAnchorElement));
  expect(links.map((link) => link?.href)).toEqual([address, address]);
  expect(links.map((link) => link?.target)).toEqual([target, target]);
});
