import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';

/** The label of an optional field. */
export const OptionalLabel = ({ text }: { text: string }) => {
  const { t } = useTranslation();
  const optional = ` (${t('transactions:optional')})`;
  return (
    <Typography.Headline size="small" style={styles.label}>
      {text}
      <Typography.Headline color="secondary" size="small">
        {optional}
      </Typography.Headline>
    </Typography.Headline>
  );
};

const styles = RStyleSheet.create({ label: { marginBottom: 11 } });
