import { useTranslation } from '@korvane/translations';
import { memo } from 'react';
import { type FieldRecord, Fields } from '../Fields';
import { Section } from '../Section';

/** Shows the key figures of the dividends. */
export const InstrumentDividendsKpis = memo(({ fields }: { fields: readonly FieldRecord[] }) => {
  const { t } = useTranslation();
  if (fields.length === 0) return null;
  return (
    <Section title={t('instrument:general')}>
      <Fields fields={fields.map((field) => ({ ...field, value: field.value || '-' }))} />
    </Section>
  );
});
