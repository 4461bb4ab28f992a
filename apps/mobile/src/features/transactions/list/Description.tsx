import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import {
  type DescribedTransaction,
  getSensitiveTransactionDescriptionInfo,
  getTransactionDescriptionInfo,
} from './descriptions';

type Props = DescribedTransaction & {
  /** How much there is stays a secret. */
  covered?: boolean;
};

/** Says in a line what happened. */
export const Description = ({ covered = false, ...transaction }: Props) => {
  const { t } = useTranslation();
  const { key, values } = covered
    ? getSensitiveTransactionDescriptionInfo(transaction)
    : getTransactionDescriptionInfo(transaction);
  return (
    <Typography color="secondary" size="medium">
      {t(`transactions:${key}`, values)}
    </Typography>
  );
};
