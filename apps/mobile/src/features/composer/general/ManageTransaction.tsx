/*
 * Shows the transaction held in the post form and writes deletions and toggles back through
 * handleChange, while a press opens the transactions screen.
 */
import { RStyleSheet } from '@korvane/ui-kit';
import { TransactionView } from '../../../components/post-card/TransactionView';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { usePostCreationContext } from '../post-creation-context';

/** The trade that the post shows. It can't be changed while the post is being saved. */
export const ManageTransaction = ({ processing }: { processing: boolean }) => {
  const { navigate } = useNavigation();
  const { post, handleChange } = usePostCreationContext();
  const { transaction } = post;
  if (!transaction) return null;

  // Copies the other fields along, because the object passed on is the whole transaction. A
  // covered_amount that is null or missing becomes true on the first toggle.
  const toggleCovered = () =>
    handleChange({
      transaction: { ...transaction, covered_amount: !transaction.covered_amount },
    });
  return (
    <TransactionView
      disabled={transaction.prevent_show_amount}
      onDelete={() => handleChange({ transaction: null })}
      onPress={() => navigate(ROUTE.POST_CREATION.TRANSACTIONS)}
      style={[styles.card, processing && styles.locked]}
      toggleCovered={toggleCovered}
      transaction={transaction}
    />
  );
};

/**
 * With pointerEvents 'none' the card ignores touches, so pressing, deleting and toggling are
 * blocked together while processing.
 */
const styles = RStyleSheet.create({
  card: { marginTop: 10 },
  locked: { pointerEvents: 'none' },
});
