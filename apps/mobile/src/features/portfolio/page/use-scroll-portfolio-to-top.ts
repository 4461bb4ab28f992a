import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

/**
 * Returns the ref of the page's list, which scrolls to the top when the user presses the open tab.
 */
export const useScrollPortfolioToTop = (active: boolean) => {
  const list = useRef<FlatList>(null);
  const handle = useRef<{ scrollToTop: () => void }>(null);
  useEffect(() => {
    handle.current = {
      scrollToTop() {
        if (active) list.current?.scrollToOffset({ offset: 0, animated: true });
      },
    };
  }, [active]);
  useScrollToTop(handle);
  return list;
};
