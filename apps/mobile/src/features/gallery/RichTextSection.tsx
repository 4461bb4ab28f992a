/*
 * Renders rich texts of many shapes through two paths. The entries of `TEXTS` become a delta, then
 * a render tree, and go to `DeltaContainer`; the entries of `COMMENTS` go as plain strings to
 * `MentionableTextContainer`, which is limited to three lines. The names in `TEXTS` serve as React
 * key and as activity code.
 */
import { type Delta, deltaToRenderTree, tryTextToDelta } from '@korvane/delta';
import { View } from 'react-native';
import { DeltaContainer } from '../../components/rich-text/DeltaContainer';
import { MentionableTextContainer } from '../../components/rich-text/MentionableTextContainer';
import { SCREEN_PADDING } from '../../controls/page-layout';
import { Section } from './Section';

const LONG =
  'Compound interest is patient. It asks for nothing but time, and pays those who leave it alone: in the first years hardly anything, in the last ones more than all that was ever put in.';

/**
 * The `scheme` is the same notation that stands in the plain strings of `COMMENTS`, so both paths
 * mention the same security and profile.
 */
const ABC = { scheme: '<security:ABC:XY0123456789>', type: 'security', value: 'ABC:XY0123456789' };
const ANNA = { scheme: '<profile:anna>', type: 'profile', value: 'anna' };

/**
 * In a delta, the attributes of a line belong to the line break that ends it, which is why `list`
 * and `indent` stand on the `\n` inserts. In the `list` entry, `number % 2` gives the indents 1,
 * 0, 1, 0. The repeated strings test length: nine letters times 40 make 360 characters without a
 * break, and 13 characters times 800 make 10,400.
 */
const TEXTS: Record<string, Delta | string> = {
  formats: {
    ops: [
      { insert: 'Why ' },
      { insert: '$ABC', attributes: { mention: ABC } },
      { insert: ', you ask? ' },
      { insert: 'Three reasons', attributes: { bold: true } },
      { insert: ' from ' },
      { insert: 'their report', attributes: { link: 'https://example.com/report' } },
      { insert: ', which ' },
      { insert: '@anna', attributes: { mention: ANNA } },
      { insert: ' has found:\n' },
      { insert: 'It earns ' },
      { insert: 'real', attributes: { italic: true } },
      { insert: ' money with things that people need every day, in good years and in bad ones' },
      { insert: '\n', attributes: { list: 'bullet' } },
      { insert: 'Soap' },
      { insert: '\n', attributes: { list: 'bullet', indent: 1 } },
      { insert: 'Nobody talks about it' },
      { insert: '\n', attributes: { list: 'bullet' } },
    ],
  },
  bold: { ops: [{ insert: `${LONG} ${LONG}`, attributes: { bold: true } }, { insert: '\n' }] },
  list: {
    ops: [1, 2, 3, 4].flatMap((number) => [
      { insert: `${number}. ${LONG.slice(0, 60)}` },
      { insert: '\n', attributes: { list: 'bullet', indent: number % 2 } },
    ]),
  },
  'exactly three lines': 'One\ntwo\nthree',
  scripts:
    '<script>alert(1)</script> <img src=x onerror=alert(1)> &amp; {{name}} %s $t(shared:more)',
  'links to nowhere good': {
    ops: [
      { insert: 'Win a prize', attributes: { link: 'javascript:alert("mailto:")' } },
      { insert: ' ' },
      { insert: 'now', attributes: { color: 'red;position:fixed' } },
      { insert: '\n' },
    ],
  },
  'right to left': `${'ההשקעה הטובה ביותר היא סבלנות, אמר לי סבא שלי. '.repeat(5)}ABC 123`,
  emoji: '👩‍👩‍👧‍👦🇩🇪👍🏽🚀'.repeat(40),
  'without a space': 'To-the-moon'.replaceAll('-', '').repeat(40),
  'empty lines': 'First\n\n\n\nlast',
  'ten thousand characters': 'To the moon. '.repeat(800),
};

/**
 * The second comment holds the long text twice in order to go beyond the three lines.
 */
const COMMENTS = [
  '<profile:anna> is right about <security:ABC:XY0123456789>, see www.example.com. <b>Really</b>.',
  `<profile:anna> ${LONG} ${LONG}`,
];

export const RichTextSection = () => (
  <Section title="Rich texts">
    {Object.entries(TEXTS).map(([name, text]) => {
      // Strings have to be converted first, since `deltaToRenderTree` is given a delta here;
      // entries written as a delta skip that step.
      const delta = typeof text === 'string' ? tryTextToDelta(text) : text;
      return (
        <View key={name} testID="RICH_TEXT">
          <DeltaContainer activity={{ code: name, deltaRenderTree: deltaToRenderTree(delta) }} />
        </View>
      );
    })}
    {COMMENTS.map((text) => (
      <View key={text} testID="RICH_TEXT">
        <MentionableTextContainer
          contentPadding={SCREEN_PADDING}
          description={text}
          numberOfLines={3}
        />
      </View>
    ))}
  </Section>
);
