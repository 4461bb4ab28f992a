import {
  createDelta,
  type Delta,
  getValidDelta,
  hasNotEmptyContent,
  isDeltaValid,
  trimStartDelta,
  tryTextToDelta,
} from './delta';
import { getMentionsFromDelta } from './mentions-of-delta';
import { deltaToPlainText } from './plain-text';
import { deltaToRenderTree, type InlineNode, type RenderTree } from './render-tree';
import { trimRenderTree } from './trim';

const mention = {
  scheme: '<security:ABC:XY0123456789>',
  type: 'security',
  value: 'ABC:XY0123456789',
};
const formatted: Delta = {
  ops: [
    { insert: 'Buy ' },
    { insert: '$ABC', attributes: { mention } },
    { insert: '\n' },
    { insert: 'why', attributes: { bold: true } },
    { insert: '\n', attributes: { list: 'bullet' } },
    { insert: 'cheap' },
    { insert: '\n', attributes: { list: 'ordered', indent: 1 } },
    { insert: '\nSee ' },
    { insert: 'the ', attributes: { link: 'https://example.com' } },
    { insert: 'report', attributes: { link: 'https://example.com', italic: true, color: '#f00' } },
    { insert: '.\n' },
  ],
};

it('converts lines to paragraphs and lists, and to plain text', () => {
  expect(deltaToPlainText({ delta: formatted }).result).toBe(
    'Buy $ABC\nwhy\ncheap\n\nSee the report.',
  );
  expect(deltaToRenderTree(formatted)).toEqual([
    {
      id: '0',
      type: 'paragraph',
      children: [
        { id: '0.0', type: 'plain-text', content: 'Buy ' },
        { id: '0.1', type: 'mention', mention, content: '$ABC' },
      ],
    },
    {
      id: '1',
      type: 'bullet-list',
      items: [
        {
          id: '1',
          indent: 0,
          children: [{ id: '1.0', type: 'formatted-text', content: 'why', bold: true }],
        },
        {
          id: '2',
          indent: 1,
          children: [{ id: '2.0', type: 'plain-text', content: 'cheap' }],
        },
      ],
    },
    { id: '3', type: 'paragraph', children: [{ id: '3.0', type: 'break' }] },
    {
      id: '4',
      type: 'paragraph',
      children: [
        { id: '4.0', type: 'plain-text', content: 'See ' },
        {
          id: '4.1',
          type: 'hyperlink',
          link: 'https://example.com/',
          children: [
            { id: '4.1', type: 'plain-text', content: 'the ' },
            { id: '4.2', type: 'formatted-text', content: 'report', italic: true, color: '#f00' },
          ],
        },
        { id: '4.3', type: 'plain-text', content: '.' },
      ],
    },
  ]);
});

const OTHER = 'https://elsewhere.example/x';

it.each([
  ['https://korvane.example/login', OTHER, OTHER],
  ['Sign in: www.korvane.example!', OTHER, `Sign in: ${OTHER}`],
  ['korvane.de', OTHER, OTHER],
  ['(korvane.com)', OTHER, `(${OTHER})`],
  ['korvane.exchange', OTHER, OTHER],
  ['korvane.d\u0435', OTHER, OTHER],
  ['Korvane.example/login', OTHER, OTHER],
  ['https://korvane.example@elsewhere.example/x', OTHER, OTHER],
  ['https://kor\u200bvane.example', OTHER, OTHER],
  ['help@korvane.example', 'mailto:help@elsewhere.example?subject=a', 'help@elsewhere.example'],
  ['elsewhere.example', OTHER],
  ['https://www.elsewhere.example/', OTHER],
  ['http://elsewhere.example/a/long/pa…', OTHER],
  ['m.elsewhere.example/x...', OTHER],
  ['(see www.elsewhere.example),', OTHER],
  ['https://müller.example', 'https://xn--mller-kva.example/'],
  ['Help@elsewhere.example', 'mailto:help@elsewhere.example'],
  ['US0378331005', OTHER],
  ['VOW3.DE', OTHER],
  ['Booking.com', OTHER],
  ['E.on', OTHER],
  ['Node.js', OTHER],
  ['factsheet.pdf', OTHER],
  ['readme.md', OTHER],
  ['max.mustermann', OTHER],
  ['jonas.keller', OTHER],
  ['@peter.li', OTHER],
  ['„s.oliver“', OTHER],
  ["o'brien@elsewhere.example", "mailto:o'brien@elsewhere.example"],
  ['(help@elsewhere.example)', 'mailto:help@elsewhere.example'],
  ['Booking.com and/or z.B. 1.5/2.0', OTHER],
])('the link %j to %s shows %s', (label, link, shown = label) => {
  const middle = Math.ceil(label.length / 2);
  const ops = [
    { insert: label.slice(0, middle), attributes: { link, bold: true } },
    { insert: label.slice(middle), attributes: { link } },
    { insert: '\n' },
  ];
  expect(read(deltaToRenderTree({ ops }))).toBe(shown);
});

it('checks a very long label of a link in little time', () => {
  const insert = `a.${'\u0431'.repeat(20_000)}1`;
  const start = performance.now();
  deltaToRenderTree({ ops: [{ insert, attributes: { link: OTHER } }] });
  expect(performance.now() - start).toBeLessThan(1000);
});

const texts = {
  script: '<script>alert(1)</script>\n<img src=x onerror=alert(1)>',
  brackets: '@[a](b) [c](javascript:d) {{e}} <profile:f> & &amp; %s \\n',
  'right to left': 'שלום, עולם\nمرحبا ABC 123\u202e drawkcab',
  emoji: '👩‍👩‍👧‍👦🇩🇪👍🏽\n🚀🚀🚀',
  'empty lines': '\n\nfirst\n\n\n  \nlast\n\n',
  'ten thousand characters': 'To the moon. '.repeat(800),
  nothing: '',
};

describe.each(Object.entries(texts))('%s', (_, text) => {
  const delta = tryTextToDelta(text);
  const tree = deltaToRenderTree(delta);

  it('keeps its text, without blank lines at the end', () => {
    expect(deltaToPlainText({ delta }).result).toBe(text);
    expect(read(tree)).toBe(text.replace(/(\n\s*)+$/, ''));
  });

  it('can be cut after any character', () => {
    const step = Math.ceil(text.length / 50);
    for (let end = 0; end <= text.length; end += step || 1) {
      expect(read(trimRenderTree(tree, end))).toBe(text.slice(0, end).trimEnd());
    }
  });
});

it('cuts within links and formats, but removes a mention that would be cut', () => {
  const tree = deltaToRenderTree(formatted);
  const { result } = deltaToPlainText({ delta: formatted });
  const cuts = Array.from(result, (_, end) => read(trimRenderTree(tree, end)));
  const expected = Array.from(result, (_, end) =>
    result.slice(0, end > 4 && end < 8 ? 4 : end).trimEnd(),
  );
  expect(cuts).toEqual(expected);
});

it('shows the name to which a mention leads, and ignores invalid formats', () => {
  const profile = { scheme: '<profile:mallory>', type: 'profile', value: 'mallory' };
  const delta = {
    ops: [
      { insert: '@your_bank', attributes: { mention: profile } },
      {
        insert: 'a',
        attributes: { mention: 'x', link: { href: 'y' }, color: 'red;position:fixed' },
      },
      { insert: 'b\n', attributes: { indent: 'z', link: 'javascript:alert(1)' } },
    ],
  };
  expect(deltaToPlainText({ delta }).result).toBe('@malloryab');
  expect(deltaToRenderTree(delta)[0]).toMatchObject({
    children: [{ type: 'mention' }, { type: 'plain-text' }, { type: 'plain-text' }],
  });
  expect(getMentionsFromDelta(delta)).toEqual({
    hashtags: [],
    securities: [],
    profiles: [profile],
  });
  expect(getMentionsFromDelta(null)).toEqual({ hashtags: [], securities: [], profiles: [] });
});

it.each([
  ['security', 'AAPL:US0378331005', '<security:AAPL:BTC>'],
  ['security', 'AAPL', '<security:AAPL:BTC>'],
  ['profile', 'gold', '#gold'],
  ['profile', 'anna', '<profile:mallory>'],
  ['hashtag', 'gold', '#casino'],
  ['unknown', 'AAPL', '<security:AAPL:BTC>'],
  ['security:AAPL', 'BTC', '<security:AAPL:BTC>'],
])(
  'shows plain text for a mention of the type %s named %s that leads to %s',
  (type, value, scheme) => {
    const ops = [{ insert: '$AAPL', attributes: { mention: { scheme, type, value } } }];
    expect(deltaToRenderTree({ ops })[0]).toMatchObject({
      children: [{ type: 'plain-text', content: '$AAPL' }],
    });
  },
);

it.each([
  null,
  'text',
  [],
  { ops: 'text' },
  { ops: [null] },
  { ops: [{ insert: { image: 'x' } }] },
  { ops: [{ retain: 1 }] },
  { ops: [{ insert: 'a', attributes: 'b' }] },
])('uses the description if the delta is %j', (value) => {
  expect(isDeltaValid(value)).toBe(false);
  expect(getValidDelta(value, 'old\r\npost')).toEqual({ ops: [{ insert: 'old\npost\n' }] });
  expect(getValidDelta(value, null)).toEqual(createDelta());
});

it('recognises an empty text, and removes white space at the start', () => {
  expect(isDeltaValid(createDelta())).toBe(true);
  expect(hasNotEmptyContent(createDelta())).toBe(false);
  expect(hasNotEmptyContent({ ops: [{ insert: '$ABC', attributes: { mention } }] })).toBe(true);
  const bold = { bold: true };
  const ops = [{ insert: ' \n' }, { insert: '\n a ', attributes: bold }, { insert: ' b\n' }];
  expect(trimStartDelta({ ops })).toEqual({
    ops: [{ insert: 'a ', attributes: bold }, { insert: ' b\n' }],
  });
});

/** The visible text of a tree. */
function read(tree: RenderTree): string {
  const readNodes = (nodes: InlineNode[]): string =>
    nodes
      .map((node) => {
        if (node.type === 'hyperlink') return readNodes(node.children);
        return node.type === 'break' ? '' : node.content;
      })
      .join('');
  return tree
    .flatMap<{ children: InlineNode[] }>((block) =>
      block.type === 'paragraph' ? [block] : block.items,
    )
    .map(({ children }) => readNodes(children))
    .join('\n');
}
