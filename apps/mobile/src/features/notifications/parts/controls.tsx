import { type FollowAnswer, useAnswerOnFollowRequest } from '@korvane/notifications';
import { FOLLOW_STATUS } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Touchable, useTheme } from '@korvane/ui-kit';
import { HelpCircleOutlined } from '@korvane/ui-kit/icons/HelpCircleOutlined';
import { Logger, useOneAtATime } from '@korvane/utils';
import { View } from 'react-native';
import { FollowButton } from '../../../components/people/FollowButton';
import { SvgContainer } from '../../../controls/SvgContainer';
import { openURL } from '../../../navigation/open-url';
import type { ItemProps } from '../notification-item';

export const FollowSender = ({ item: { user } }: ItemProps) =>
  user ? <FollowButton profile={user} /> : null;

/** Accepts or rejects a follow request. The row disappears with the next answer of the API. */
export const AnswerRequest = ({ item: { id = 0, user } }: ItemProps) => {
  const { t } = useTranslation();
  const answer = useAnswerOnFollowRequest(id, user?.username ?? '');
  const alone = useOneAtATime();
  // After a failure, the request stays in the list, and an error message was shown.
  const give = (status: FollowAnswer) => () => alone(() => answer(status)).catch(() => {});
  return (
    <View style={styles.answers}>
      <Button onPress={give(FOLLOW_STATUS.ACCEPTED)} size="small">
        {t('shared:accept')}
      </Button>
      <Button onPress={give(FOLLOW_STATUS.REJECTED)} size="small" type="outlined">
        {t('shared:reject')}
      </Button>
    </View>
  );
};

/** Links to an article about automatically created transactions. */
export const TransactionHelp = ({ item: { isDeleted } }: ItemProps) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  if (isDeleted) return null;
  const openHelp = () =>
    openURL(t('help_articles:automatically_generated_transactions')).catch(Logger.error);
  return (
    <Touchable
      accessibilityLabel={t('shared:learn_more')}
      accessibilityRole="button"
      hitSlop={12}
      onPress={openHelp}
    >
      <SvgContainer color={palette.iconSecondary}>
        <HelpCircleOutlined />
      </SvgContainer>
    </Touchable>
  );
};

const styles = RStyleSheet.create({ answers: { flexDirection: 'row', gap: 10 } });
