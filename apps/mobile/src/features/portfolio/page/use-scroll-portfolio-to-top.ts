import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

/** For the list of a page; a press on the tab of the screen brings the page shown to its top. */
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
