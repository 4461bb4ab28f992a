import { type ReactNode, useSyncExternalStore } from 'react';
import { View } from 'react-native';

type Props = {
  /** Told whether the keyboard is open. */
  children: (isTyping: boolean) => ReactNode;
};

/** Ends where the keyboard begins: a phone's browser puts it over the page. */
export const AboveKeyboard = ({ children }: Props) => {
  const covered = useSyncExternalStore(follow, measure);
  return (
    <View style={{ flex: 1, paddingBottom: covered }}>{children(covered > KEYBOARD_HEIGHT)}</View>
  );
};

/** At least; what is lower is one of the browser's own bars. */
const KEYBOARD_HEIGHT = 150;

const follow = (tell: () => void) => {
  const listeners = new AbortController();
  for (const event of ['resize', 'scroll']) {
    window.visualViewport?.addEventListener(event, tell, { signal: listeners.signal });
  }
  return () => listeners.abort();
};

const measure = () => {
  const { visualViewport: visible } = window;
  // Somebody who has zoomed in sees a part of the page, too.
  if (visible?.scale !== 1) return 0;
  return Math.max(0, Math.round(innerHeight - visible.height - visible.offsetTop));
};
