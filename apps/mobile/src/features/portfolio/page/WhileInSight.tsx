import { toElement } from '@korvane/ui-kit';
import type { Store } from '@reduxjs/toolkit';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Provider, useStore } from 'react-redux';

/**
 * Pauses the store for its children while they are outside of the visible area, so that live prices
 * don't render them again. They are updated shortly before they become visible.
 */
export const WhileInSight = ({ children }: { children: ReactNode }) => {
  const store = useStore();
  const [pausable] = useState(() => createPausableStore(store));
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => pausable.setActive(entries.at(-1)?.isIntersecting === true),
      NEARBY,
    );
    const element = toElement(view.current);
    if (element) observer.observe(element);
    return () => observer.disconnect();
  }, [pausable]);
  return (
    <View ref={view}>
      <Provider store={pausable.store}>{children}</Provider>
    </View>
  );
};

/**
 * Extends the visible area of the scrolling container. Browsers without `scrollMargin` ignore it.
 */
const NEARBY = { scrollMargin: '50%' };

/** Returns the same store, which notifies its listener only while it is active. */
const createPausableStore = (store: Store) => {
  let isActive = true;
  let notify = () => {};
  return {
    store: {
      ...store,
      // The `Provider` is the only listener.
      subscribe(listener: () => void) {
        notify = listener;
        return store.subscribe(() => isActive && listener());
      },
    },
    setActive(next: boolean) {
      isActive = next;
      if (isActive) notify();
    },
  };
};
