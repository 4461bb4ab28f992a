import { IS_IOS } from '@korvane/platform';
import { useState } from 'react';
import { AppState } from 'react-native';
import { useAppStateChange } from '../hooks/use-app-state-change';
import { App } from './App';

/**
 * Waits until somebody looks. iOS also starts the application for a message that has just arrived:
 * nothing is drawn then, and no visit counted.
 */
export const HeadlessApp = () => {
  const [isSeen, setIsSeen] = useState(!IS_IOS || AppState.currentState !== 'background');
  useAppStateChange(() => setIsSeen(true));
  return isSeen && <App />;
};
