import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { useTransactionDescription } from './descriptions';

/** Says in a line what happened. */
export const Description = (props: Parameters<typeof useTransactionDescription>[0]) => {
  const { t } = useTranslation();
  const { key, values } = useTransactionDescription(props);
  return (
    <Typography color="secondary" size="medium">
      {t(`transactions:${key}`, values)}
    </Typography>
  );
};
