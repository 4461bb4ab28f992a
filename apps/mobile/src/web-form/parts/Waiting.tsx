/*
 * Fills the page with a centred loader, at once if it has a text, and otherwise after a short
 * delay.
 */
import { RStyleSheet } from '@korvane/ui-kit';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Loader } from '../../controls/Loader';

type Props = { text?: string };

/** For this time, the application still shows its own loader above the page. */
const LOADER_DELAY_MS = 700;

export const Waiting = ({ text }: Props) => {
  // Just the text of the first render counts here. One that arrives later waits for the timer.
  const [isShown, setIsShown] = useState(Boolean(text));
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), LOADER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.page}>{isShown && <Loader text={text} />}</View>;
};

const styles = RStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
