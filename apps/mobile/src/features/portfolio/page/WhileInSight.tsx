import { toElement } from '@korvane/ui-kit';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Provider, useStore } from 'react-redux';
import { createPausableStore } from './pausable-store';

/**
 * Pauses the store for its children while they are outside of the visible area, so that live prices
 * don't render them again. They are updated shortly before they become visible.
 */
export const WhileInSight = ({ children }: { children: ReactNode }) => {
  const store = useStore();
  const [{ pausable, setInSight }] = useState(() => {
    let isInSight = true;
    const pausable = createPausableStore(store, () => isInSight);
    const setInSight = (next: boolean) => {
      isInSight = next;
      pausable.catchUp();
    };
    return { pausable, setInSight };
  });
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => setInSight(entries.at(-1)?.isIntersecting === true),
      NEARBY,
    );
    const element = toElement(view.current);
    if (element) observer.observe(element);
    return () => observer.disconnect();
  }, [setInSight]);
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
