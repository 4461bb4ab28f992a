import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { BackButton } from '../../navigation/BackButton';
import { JsHeader } from '../../navigation/JsHeader';

type Props = {
  center?: ReactNode;
  /** The buttons of the header. */
  right?: ReactNode;
};

/** The header of the page. Its height doesn't depend on the content. */
export const InstrumentHeader = ({ center, right }: Props) => (
  <JsHeader center={center} left={<BackButton />} right={right} style={styles} />
);

const styles = RStyleSheet.create({
  container: { marginTop: 13, minHeight: 48, paddingBottom: 0 },
  center: { flex: 3 },
});
