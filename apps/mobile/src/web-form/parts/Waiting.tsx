import { RStyleSheet } from '@korvane/ui-kit';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Loader } from '../../ui-kit/Loader';

type Props = { text?: string };

/** Until the application has uncovered the page, one waits under a sign of its own. */
const COVERED_MS = 700;

export const Waiting = ({ text }: Props) => {
  const [isSeen, setIsSeen] = useState(Boolean(text));
  useEffect(() => {
    const timer = setTimeout(() => setIsSeen(true), COVERED_MS);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.page}>{isSeen && <Loader text={text} />}</View>;
};

const styles = RStyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
