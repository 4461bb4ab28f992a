/*
 * Lays out titled values in rows of two or three columns. `Fields` cuts the list into rows,
 * `FieldsRow` sets the widths, and `Field` draws one title with its value and extra content.
 */
import type { InstrumentField } from '@korvane/instruments';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { isNullish } from '@korvane/utils';
import { chunk } from 'es-toolkit/array';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '../../test-ids';

export type FieldRecord = Pick<InstrumentField, 'id' | 'title' | 'value'> & {
  /** Whether the value can be selected and copied. */
  allowCopy?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Five fields in two columns give rows of 2, 2 and 1. Each row takes the id of its first field as
 * key, so ids must be unique.
 */
type Props = { fields: readonly FieldRecord[]; columns?: 2 | 3 };

/** Shows values with their titles in rows. */
export const Fields = ({ fields, columns = 2 }: Props) =>
  chunk([...fields], columns).map((row) => (
    <FieldsRow columns={columns} fields={row} key={row[0]?.id} />
  ));

/**
 * Two cells of 49.5% and a gap of 1% make exactly 100%. The field's own style comes last and can
 * override that width.
 */
export const FieldsRow = ({ fields, columns = 2 }: Props) => (
  <View style={[styles.row, columns === 2 ? styles.two : styles.three]}>
    {fields.map(({ style, ...field }) => (
      <Field key={field.id} {...field} style={[columns === 2 && CELL, style]} />
    ))}
  </View>
);

/**
 * A nullish value leaves out the figure, but the title and the children remain.
 */
export const Field = ({ allowCopy = false, children, id, style, title, value }: FieldRecord) => (
  <View style={style}>
    <Typography color="secondary" size="medium" style={styles.title} weight="bold">
      {title}
    </Typography>
    {!isNullish(value) && (
      <Typography.Numeric
        selectable={allowCopy}
        size="medium"
        style={styles.value}
        testID={`${TEST_IDS.SECURITY_DETAILS.DIVIDENDS_TAB.KPI}_${id}`}
      >
        {value}
      </Typography.Numeric>
    )}
    {children}
  </View>
);

/** Two cells fill a row. */
const CELL = { width: '49.5%' } as const;

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 24 },
  two: { columnGap: '1%' },
  three: { justifyContent: 'space-between' },
  title: { marginBottom: 4 },
  value: { alignSelf: 'flex-start' },
});
