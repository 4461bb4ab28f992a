import { createContext, type ReactNode, useContext } from 'react';
import type { SharedScroll } from './shared-scroll';

type TabScroll = {
  tabKey: string;
  scroll: SharedScroll;
  /** What is seen of the tab once the header is gone. */
  height: number;
};

const TabScrollContext = createContext<TabScroll | undefined>(undefined);

/** Tells the lists of one tab about the page that scrolls them. */
export const TabScrollProvider = ({
  children,
  ...tabScroll
}: TabScroll & { children: ReactNode }) => (
  <TabScrollContext value={tabScroll}>{children}</TabScrollContext>
);

export const useTabScroll = () => {
  const tabScroll = useContext(TabScrollContext);
  if (!tabScroll) throw new Error('Such a list belongs into a CollapsibleTabView.');
  return tabScroll;
};
