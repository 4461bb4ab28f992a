/*
 * Covers the tab view from outside, by pressing tabs, and the arithmetic of the line by calling
 * `getUnderline` directly. `Tabs` holds the index as a parent would, `Bar` keeps one tab from
 * opening, and `Page` notes when it is mounted.
 */
import { initI18n, resources } from '@korvane/translations';
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { TabView } from './TabView';
import { TextWidthTabBar } from './TextWidthTabBar';
import type { TabBarProps, TabRoute } from './tabs';
import { getUnderline } from './underline';

const ROUTES = ['Value', 'Returns', 'New'].map((title) => ({ key: title, title, testID: title }));

/** Its last tab runs an action and shows no page. */
const Bar = (props: TabBarProps<TabRoute>) => (
  <TextWidthTabBar
    {...props}
    onTabPress={(event) => event.route.key === 'New' && event.preventDefault()}
  />
);

const begin = jest.fn();
const Page = ({ name }: { name: string }) => {
  // An initial state is computed once for each mount, so `begin` counts mounts and not renders.
  useState(() => begin(name));
  return null;
};

const Tabs = () => {
  const [index, setIndex] = useState(0);
  return (
    <TabView
      navigationState={{ index, routes: ROUTES }}
      onIndexChange={setIndex}
      renderScene={({ route }) => <Page name={route.key} />}
      TabBarComponent={Bar}
    />
  );
};

test('a page is mounted when it is first shown, and stays; `preventDefault` keeps the open tab', () => {
  render(<Tabs />);
  expect(begin.mock.calls).toEqual([['Value']]);
  // 'Returns' mounts a second page, 'Value' goes back to one that is still mounted, and 'New' is
  // stopped by `Bar`, so two calls remain.
  for (const tab of ['Returns', 'Value', 'New']) fireEvent.click(screen.getByTestId(tab));
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Value');
  expect(begin.mock.calls).toEqual([['Value'], ['Returns']]);
});

test.each([
  ['en', true],
  ['de', false],
])('in %s every word of a title begins with a capital: %p', (lng, expected) => {
  initI18n({ lng, resources });
  render(<Tabs />);
  const { textTransform } = getComputedStyle(screen.getByText('Value'));
  expect(textTransform === 'capitalize').toBe(expected);
});

// Halfway, both numbers are averages: x is (16 + 72) / 2 = 44 and width is (40 + 80) / 2 = 60.
// Beyond either end the line stays under the outermost tab.
test.each([
  [0, { x: 16, width: 40 }],
  [0.5, { x: 44, width: 60 }],
  [1, { x: 72, width: 80 }],
  [-0.3, { x: 16, width: 40 }],
  [1.2, { x: 72, width: 80 }],
])('at position %p the line is under its tab, or between two tabs', (position, expected) => {
  const tabs = [
    { x: 16, width: 40 },
    { x: 72, width: 80 },
  ];
  expect(getUnderline(position, tabs)).toEqual(expected);
});
