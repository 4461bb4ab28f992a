/*
 * Renders a collapsing tab view with one list in it and scrolls that list through its ref. The
 * request has to reach the page with its offset unchanged, and the parent has to see it in the
 * shared value it was given at the start.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { FlatList as FlatListType } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Providers as wrapper } from '../../testing/application';
import { FlatList } from '../FlatList';
import { CollapsibleFlatList } from './CollapsibleFlatList';
import { CollapsibleTabView } from './CollapsibleTabView';

test('scroll offsets count from the top of the header, for the parent and for lists', () => {
  const follow = jest.fn<void, [SharedValue<number>]>();
  const list: { current: FlatListType<unknown> | null } = { current: null };
  const draw = () => (
    <CollapsibleTabView
      makeScrollTrans={follow}
      navigationState={{ index: 0, routes: [{ key: 'posts' }] }}
      onIndexChange={() => {}}
      renderScene={() => (
        <FlatList
          data={[1]}
          FlatListComponent={CollapsibleFlatList}
          pageRef={list}
          renderItem={() => null}
        />
      )}
      testID="tabs"
    />
  );
  const { rerender } = render(draw(), { wrapper });
  // A second render must not call `makeScrollTrans` again; the count below checks this.
  rerender(draw());
  const page = screen.getByTestId('tabs');
  // Moves the page and fires the event itself, so that the offset read below follows the request.
  page.scroll = ((options: ScrollToOptions) => {
    page.scrollTop = options.top ?? 0;
    fireEvent.scroll(page);
  }) as typeof page.scroll;
  list.current?.scrollToOffset({ offset: 120 });
  expect(follow).toHaveBeenCalledTimes(1);
  expect(follow.mock.calls[0]?.[0].get()).toBe(120);
});
