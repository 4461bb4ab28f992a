/*
 * Shows the circulating supply of a crypto currency, and sets it against the maximum if there is
 * one.
 */
import type { SupplyFigures } from '@korvane/instruments';
import { RStyleSheet } from '@korvane/ui-kit';
import { PercentageBar } from '../../../controls/PercentageBar';
import { Field } from '../Fields';
import { Ends } from './Ends';

/** Shows the current and the maximum supply of a crypto currency. */
export const Supply = ({ supplies }: { supplies: SupplyFigures }) => {
  const { circulating, max } = supplies;
  // With no maximum there is nothing to fill a bar against, so the plain field is enough.
  if (!max) {
    return <Field {...circulating} id="supply_current" style={styles.field} />;
  }
  // The value is null because Ends shows the number inside the field, opposite its share of the
  // maximum.
  return (
    <>
      <Field id="supply_current" style={styles.field} title={circulating.title} value={null}>
        <Ends end={max.relative} start={circulating.value} />
        <PercentageBar style={styles.bar} value={max.interpolated} />
      </Field>
      <Field id="supply_max" style={styles.field} title={max.title} value={max.value} />
    </>
  );
};

const styles = RStyleSheet.create({ field: { marginBottom: 20 }, bar: { marginTop: 8 } });
