import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { useTransactionDescription } from './descriptions';

type Props = Parameters<typeof useTransactionDescription>[0] & { id?: string };

/** One line that describes a transaction. */
export const Description = ({ id, ...props }: Props) => {
  const { t } = useTranslation();
  const { key, values } = useTransactionDescription(props);
  return (
    <Typography color="secondary" id={id} size="medium">
      {t(`transactions:${key}`, values)}
    </Typography>
  );
};
