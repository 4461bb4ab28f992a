import { useRetryWhenOnline } from '@korvane/platform';
import { usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { openTransactionForm } from '../../navigation/open-transaction-form';
import { useAuthPermission } from '../GuestSheet/use-auth-permission';

type Props = { text: string; action?: { label: string; onPress: () => void } };

/** Shown instead of missing rows: says why, and offers an action. */
const Notice = ({ text, action }: Props) => (
  <View style={styles.notice}>
    <Typography.Headline align="center" size="medium">
      {text}
    </Typography.Headline>
    {action && (
      <Button color="link" onPress={action.onPress} type="plaintext">
        {action.label}
      </Button>
    )}
  </View>
);

export const FailureNotice = ({ retry }: { retry: () => void }) => {
  const { t } = useTranslation();
  useRetryWhenOnline(retry);
  const action = { label: t('shared:try_again'), onPress: retry };
  return <Notice action={action} text={t('validations:standard_error')} />;
};

/** Shown if a search has no results, or the portfolio has no transactions. */
export const EmptyNotice = ({ showAll }: { showAll?: () => void }) => {
  const { t } = useTranslation();
  const { uuid, shared } = usePortfolioContext();
  const add = useAuthPermission(() => openTransactionForm(uuid));
  const addition =
    uuid && !shared ? { label: t('transactions:add_transaction'), onPress: add } : undefined;
  return (
    <Notice
      action={showAll ? { label: t('shared:show_all'), onPress: showAll } : addition}
      text={t('transactions:no_transactions_found')}
    />
  );
};

const styles = RStyleSheet.create({
  notice: { alignItems: 'center', gap: 16, paddingVertical: 24 },
});
