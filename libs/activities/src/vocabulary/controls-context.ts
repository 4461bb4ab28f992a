import { createContext, useContext } from 'react';
import type { ActivityFragment } from '../generated';

/** The post whose menu is open. */
export interface ActivityControls {
  activity: Partial<ActivityFragment>;
  close: () => void;
  code: string;
  username: string;
}

export const ActivityControlsContext = createContext<ActivityControls>({
  activity: {},
  close() {},
  code: '',
  username: '',
});

export const useActivityControlsContext = () => useContext(ActivityControlsContext);
