import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { BackButton } from '../../navigation/BackButton';
import { JsHeader } from '../../navigation/JsHeader';

type Props = {
  center?: ReactNode;
  /** What can be done with the instrument. */
  right?: ReactNode;
};

/** As high with something in its middle as without. */
export const InstrumentHeader = ({ center, right }: Props) => (
  <JsHeader center={center} left={<BackButton />} right={right} style={styles} />
);

const styles = RStyleSheet.create({
  container: { marginTop: 13, minHeight: 48, paddingBottom: 0 },
  center: { flex: 3 },
});
