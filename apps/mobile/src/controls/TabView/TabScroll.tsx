import { createContext, type ReactNode, useContext } from 'react';
import type { SharedScroll } from './shared-scroll';

type TabScroll = {
  tabKey: string;
  scroll: SharedScroll;
  /** The visible height of the tab when the header has scrolled away. */
  height: number;
};

const TabScrollContext = createContext<TabScroll | undefined>(undefined);

/** Gives the lists of a tab access to the page that scrolls them. */
export const TabScrollProvider = ({
  children,
  ...tabScroll
}: TabScroll & { children: ReactNode }) => (
  <TabScrollContext value={tabScroll}>{children}</TabScrollContext>
);

export const useTabScroll = () => {
  const tabScroll = useContext(TabScrollContext);
  if (!tabScroll) throw new Error('useTabScroll must be used inside a CollapsibleTabView.');
  return tabScroll;
};
