import { useEffect, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import { useStore } from 'react-redux';
import { listenToPageScroll } from './page-scroll';
import { createPausableStore } from './pausable-store';

/** The distances, in heights of the screen, within which the parts of a page are up to date. */
const NEARBY = { atRest: 0.1, scrolling: 2 };

/** The vertical place in the window; undefined while it's unknown. */
type FindPlace = () => { top: number; bottom: number } | undefined;

/**
 * The store for a part of a page on phones. While that is far from the visible area, live prices
 * don't render it again. It's updated as soon as the page is scrolled.
 */
export const useStoreInSight = (findPlace: FindPlace) => {
  const store = useStore();
  const latest = useRef(findPlace);
  useEffect(() => {
    latest.current = findPlace;
  });
  const [{ catchUp, store: pausable }] = useState(() =>
    createPausableStore(store, () => isNear(latest.current, NEARBY.atRest)),
  );
  useEffect(
    () => listenToPageScroll(() => catchUp(() => isNear(latest.current, NEARBY.scrolling))),
    [catchUp],
  );
  return pausable;
};

const isNear = (findPlace: FindPlace, screens: number) => {
  const place = findPlace();
  const { height } = Dimensions.get('window');
  return !place || (place.top < height * (1 + screens) && place.bottom > -height * screens);
};
