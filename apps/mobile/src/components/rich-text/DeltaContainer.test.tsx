import { type Delta, deltaToRenderTree, tryTextToDelta } from '@korvane/delta';
import { useRoute } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { Screens, Providers as wrapper } from '../../testing/application';
import type { CollapseState } from './CollapsibleText';
import { DeltaContainer } from './DeltaContainer';

// The test document has no layout, so each line of a text takes one row.
jest.mock('../../utils/get-text-measure', () => ({
  getTextMeasure: ({ line }: { line: number }) => ({
    lineCount: 1,
    lineInfo: line < 1 ? { start: 0 } : undefined,
  }),
}));

type Props = ComponentProps<typeof DeltaContainer>;

const toTree = (delta: Delta | string) =>
  deltaToRenderTree(typeof delta === 'string' ? tryTextToDelta(delta) : delta);

const getText = () => screen.getByTestId('POST_DESCRIPTION').textContent;

const translated = {
  code: 'a',
  deltaRenderTree: toTree('eins\nzwei\ndrei\nvier'),
  translated: {
    source_lang: 'de',
    translatedDeltaRenderTree: toTree('one\ntwo\nthree\nfour'),
  },
};

/** Keeps the state of a text that isn't rendered, like a list does. */
const List = (props: Props) => {
  const [collapseState, setState] = useState<CollapseState>();
  const [isSeen, setSeen] = useState(true);
  return (
    <>
      <Text onPress={() => setSeen(!isSeen)}>scroll</Text>
      {isSeen && (
        <DeltaContainer
          {...props}
          collapseState={collapseState}
          onCollapseChange={({ state }) => setState((before) => ({ ...before, ...state }))}
        />
      )}
    </>
  );
};

it.each([
  ['the component', DeltaContainer],
  ['a list', List],
])('with its state in %s, a text is cut and translated until the user changes that', (_, Post) => {
  render(<Post activity={translated} />, { wrapper });
  expect(getText()).toBe('onetwothree...');
  fireEvent.click(screen.getByText('Show original (German)'));
  expect(getText()).toBe('einszweidreivier');
  expect(screen.queryByText('Show more')).toBeNull();
  fireEvent.click(screen.getByText('See translation'));
  expect(getText()).toBe('onetwothreefour');
});

test('the text keeps its state when it is rendered again', () => {
  render(<List activity={translated} />, { wrapper });
  fireEvent.click(screen.getByText('Show more'));
  fireEvent.click(screen.getByText('scroll'));
  expect(screen.queryByTestId('POST_DESCRIPTION')).toBeNull();
  fireEvent.click(screen.getByText('scroll'));
  expect(getText()).toBe('onetwothreefour');
});

test("cuts after three lines, except on the post's own page, and again after a refresh", () => {
  const activity = { code: 'a', deltaRenderTree: toTree('one\ntwo\nthree') };
  const longer = { ...activity, deltaRenderTree: toTree('one\ntwo\nthree\nfour') };
  const { rerender } = render(<DeltaContainer activity={activity} />, { wrapper });
  expect(getText()).toBe('onetwothree');
  rerender(<DeltaContainer activity={longer} isDetails />);
  expect(getText()).toBe('onetwothreefour');
  rerender(<DeltaContainer activity={longer} />);
  fireEvent.click(screen.getByText('Show more'));
  expect(getText()).toBe('onetwothreefour');
  rerender(<DeltaContainer activity={longer} isReCollapseNeed />);
  expect(getText()).toBe('onetwothree...');
});

const mentions: Delta = {
  ops: [
    ['profile', '<profile:anna>', 'anna'],
    ['security', '<security:ABC:XY0>', 'ABC:XY0'],
    ['hashtag', '#gold', 'gold'],
    ['hashtag', '#open', 'open'],
  ].map(([type, scheme, value]) => ({
    insert: 'x',
    attributes: { mention: { type, scheme, value } },
  })),
};

const Post = () => (
  <DeltaContainer activity={{ code: 'a', deltaRenderTree: toTree(mentions) }} hashtag="open" />
);
const Target = () => <Text>{JSON.stringify(useRoute())}</Text>;

test.each([
  ['@anna', ROUTE.SHARED_ROUTES.PROFILE.PROFILE, { username: 'anna' }],
  ['$ABC', ROUTE.SHARED_ROUTES.INSTRUMENT.DETAILS, { symbol: 'XY0' }],
  ['#gold', ROUTE.SHARED_ROUTES.HASHTAG, { hashtag: 'gold' }],
  ['#open', ROUTE.SHARED_ROUTES.HASHTAG, undefined],
])('%s opens its page, unless that is open already', async (name, route, params) => {
  const screens = [
    { name: 'POST', component: Post },
    { name: route, component: Target },
  ];
  render(<Screens screens={screens} />, { wrapper });
  fireEvent.click(await screen.findByText(name));
  if (params) await screen.findByText(new RegExp(JSON.stringify(params)));
  else expect(screen.queryByText(/"name":/)).toBeNull();
});

test('a coloured text keeps its colour when a part of it was searched for', () => {
  const color = 'rgb(180, 130, 0)';
  const deltaRenderTree = toTree({ ops: [{ insert: 'old gold', attributes: { color } }] });
  render(<DeltaContainer activity={{ code: 'a', deltaRenderTree }} search="gold" />, { wrapper });
  const text = screen.getByTestId('RENDER_TREE_SUBTEXT');
  expect(getComputedStyle(text).color).toBe(color);
  expect(getComputedStyle(screen.getByText('gold')).color).toBe('inherit');
  expect(getComputedStyle(screen.getByText('old')).color).toBe(color);
});
