import { useDeleteUser } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Spinner, useTheme } from '@korvane/ui-kit';
import { TrashOutlined } from '@korvane/ui-kit/icons/TrashOutlined';
import { useState } from 'react';
import { View } from 'react-native';
import { FeedbackForm } from '../../../components/sheets/FeedbackForm';
import { useConfirmation } from '../../../components/sheets/use-confirmation';
import { useFeedback } from '../../../components/sheets/use-feedback';
import { ListItem } from '../../../controls/ListItem';
import { PAGE_PADDING } from '../../../controls/page-layout';
import { TEST_IDS } from '../../../test-ids';
import { useLogOut } from '../use-log-out';

/** Deletes the account after the member has given a reason and confirmed it. */
export const DeleteAccount = () => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const [reason, setReason] = useState('');
  const title = t('tools:delete_account');
  const { deleteUser, deleting } = useDeleteUser({ notifications: true, onSuccess: useLogOut() });

  const [question, ask] = useConfirmation({
    accept: () => deleteUser(reason),
    acceptButtonText: t('shared:delete'),
    buttonText: t('shared:back'),
    text: t('tools:delete_account_warning'),
    title,
  });
  const [sheet, open] = useFeedback({
    title,
    renderContent: ({ close }) => (
      <Reason
        onGive={(given) => {
          setReason(given);
          ask();
          close();
        }}
      />
    ),
  });
  return (
    <View style={styles.footer}>
      <ListItem
        color={palette.errorText}
        icon={<TrashOutlined />}
        label={title}
        onPress={deleting ? undefined : open}
        testID={TEST_IDS.PERSONAL_INFORMATION_SCREEN.DELETE_ACCOUNT_BUTTON}
        withChevron={false}
      >
        {deleting && <Spinner />}
      </ListItem>
      {sheet}
      {question}
    </View>
  );
};

/**
 * Keeps the text itself: on phones, a sheet gets new props a moment later, and until then the field would
 * take back what was typed.
 */
const Reason = ({ onGive }: { onGive: (reason: string) => void }) => {
  const { t } = useTranslation();
  const [reason, setReason] = useState('');
  return (
    <FeedbackForm
      buttonText={t('tools:delete_account')}
      onChange={setReason}
      onPress={() => onGive(reason)}
      placeholder={t('settings:why_you_wants_delete')}
      title={t('shared:are_you_sure')}
      value={reason}
    />
  );
};

const styles = RStyleSheet.create({
  footer: { alignSelf: 'center', width: '100%', maxWidth: 570, paddingHorizontal: PAGE_PADDING },
});
