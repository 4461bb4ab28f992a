import { mayLoad } from './may-load';

const refuse = () => false;

const requests: [platform: string, isTopFrame: boolean | undefined, url: string, may: boolean][] = [
  ['iOS', true, 'https://bank.example/end', false],
  ['Android', undefined, 'https://bank.example/end', false],
  ['iOS', false, 'https://captcha.example/', true],
  ['iOS', false, 'bank://open', false],
  ['iOS', true, 'about:srcdoc', true],
];

test.each(requests)('on %s (top frame: %s), %s may load: %s', (_, isTopFrame, url, may) => {
  expect(mayLoad({ isTopFrame, url }, refuse)).toBe(may);
});
