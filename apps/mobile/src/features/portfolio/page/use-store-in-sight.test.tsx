import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { tellPageScroll } from './page-scroll';
import { useStoreInSight } from './use-store-in-sight';

const HEIGHT = 800;

type State = { price: number };
const reduce = ({ price } = { price: 0 }, { type }: { type: string }): State => ({
  price: Number(type) || price,
});

type Place = { top: number };

const Part = ({ place }: { place: Place }) => {
  const inSight = useStoreInSight(() => ({ ...place, bottom: place.top + 56 }));
  return (
    <Provider store={inSight}>
      <Price />
    </Provider>
  );
};

const Price = () => <p>{useSelector((state: State) => state.price)}</p>;

test('a part of a page follows prices near the visible area, and catches up when the page is scrolled', () => {
  const window = { height: HEIGHT, width: 375, scale: 1, fontScale: 1 };
  jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  const store = configureStore({ reducer: reduce });
  const place = { top: 0 };
  render(
    <Provider store={store}>
      <Part place={place} />
    </Provider>,
  );
  /** Sets a price while the part is at this place, and returns the one that it shows. */
  const change = (price: number, top: number) => {
    place.top = top;
    act(() => void store.dispatch({ type: `${price}` }));
    return screen.getByRole('paragraph').textContent;
  };
  const scrollTo = (top: number) => {
    place.top = top;
    act(tellPageScroll);
    return screen.getByRole('paragraph').textContent;
  };

  expect(change(1, 100)).toBe('1');
  expect(change(2, HEIGHT + 50)).toBe('2');
  expect(change(3, 4 * HEIGHT)).toBe('2');
  expect(scrollTo(3.5 * HEIGHT)).toBe('2');
  expect(scrollTo(2.5 * HEIGHT)).toBe('3');
  expect(change(4, -2 * HEIGHT)).toBe('3');
  expect(scrollTo(-HEIGHT)).toBe('4');
});
