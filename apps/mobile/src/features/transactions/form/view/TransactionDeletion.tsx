import { useTranslation } from '@korvane/translations';
import { Button, type ButtonProps } from '@korvane/ui-kit';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import { useDynamicEffect } from '@korvane/utils';
import { TEST_IDS } from '../../../../test-ids';
import { useDeleteTransaction } from '../../deletion/use-delete-transaction';
import { useTransactionFormContext } from '../model/form-context';

type Props = Pick<ButtonProps, 'size' | 'style'> & {
  id: number;
  onCompleted: () => Promise<void>;
};

/** Deletes a transaction after the user has confirmed it. */
export const TransactionDeletion = ({ id, onCompleted, size, style }: Props) => {
  const { t } = useTranslation();
  const [confirmation, open, { loading }] = useDeleteTransaction({ id, onCompleted });
  const { setIsDeleting } = useTransactionFormContext();
  useDynamicEffect(() => setIsDeleting(loading), [loading]);
  return (
    <>
      <Button
        color="error"
        disabled={loading}
        iconStart={<TrashOutlined />}
        onPress={open}
        size={size}
        style={style}
        testID={TEST_IDS.TRANSACTIONS.DELETE}
        type="text"
      >
        {t('shared:delete')}
      </Button>
      {confirmation}
    </>
  );
};
