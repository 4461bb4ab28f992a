import { toElement } from '@korvane/ui-kit';
import type { Store } from '@reduxjs/toolkit';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Provider, useStore } from 'react-redux';

/**
 * Live prices move figures all over a page. What is in it follows them only while it can be seen;
 * it catches up before it comes into view.
 */
export const WhileInSight = ({ children }: { children: ReactNode }) => {
  const store = useStore();
  const [attention] = useState(() => createAttention(store));
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => attention.set(entries.at(-1)?.isIntersecting === true),
      NEARBY,
    );
    const element = toElement(view.current);
    if (element) observer.observe(element);
    return () => observer.disconnect();
  }, [attention]);
  return (
    <View ref={view}>
      <Provider store={attention.store}>{children}</Provider>
    </View>
  );
};

/** Counted from the edge of what scrolls; browsers that don't know it begin at the edge. */
const NEARBY = { scrollMargin: '50%' };

/** The same store, which tells of its changes only while somebody looks. */
const createAttention = (store: Store) => {
  let isPaid = true;
  let tell = () => {};
  return {
    store: {
      ...store,
      // The provider is its only listener.
      subscribe(listener: () => void) {
        tell = listener;
        return store.subscribe(() => isPaid && listener());
      },
    },
    set(next: boolean) {
      isPaid = next;
      if (isPaid) tell();
    },
  };
};
