import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { BackButton } from '../../navigation/BackButton';
import { JsHeader } from '../../navigation/JsHeader';

/** Has the same height before and after the owner is loaded. */
export const SharedWatchlistHeader = ({ center }: { center?: ReactNode }) => (
  <JsHeader center={center} left={<BackButton />} style={styles} />
);

const styles = RStyleSheet.create({
  container: { marginTop: 13, minHeight: 48, paddingBottom: 0 },
  center: { flex: 3, alignItems: 'center' },
});
