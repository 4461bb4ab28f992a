import { useIsMe } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { ShareOutlined } from '@korvane/ui-kit/icons/ShareOutlined';
import { EVENTS, Logger, Toast } from '@korvane/utils';
import { View } from 'react-native';
import { FollowPromptButton } from '../../../components/people/FollowPromptButton';
import { useProfileShare } from '../../../components/share/entity-shares';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';
import type { ProfileRecord } from '../profile-record';
import { SettingsButton } from './SettingsButton';

/**
 * The buttons in the header of a profile page: share, and settings or the menu for another member.
 */
export const HeaderControls = ({ profile }: { profile: ProfileRecord }) => {
  const { t } = useTranslation();
  const { user_id, username } = profile;
  const isMe = useIsMe(username);
  const share = useProfileShare({
    analytics: { event: EVENTS.PROFILE_SHARED, payload: { user_id, source: 'profile' } },
  });
  const press = () =>
    share({ entityCode: username, profile }).catch((error: unknown) => {
      Logger.error(error);
      Toast.error();
    });
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityRole="button"
        aria-label={t('profile:share_profile')}
        hitSlop={8}
        onPress={press}
        testID={TEST_IDS.PROFILE_SCREEN.SHARE}
      >
        <SvgContainer>
          <ShareOutlined />
        </SvgContainer>
      </Touchable>
      {isMe ? (
        <SettingsButton />
      ) : (
        <FollowPromptButton
          profile={profile}
          testID={TEST_IDS.PROFILE_SCREEN.FOLLOW_PROMPT_BUTTON}
        />
      )}
    </View>
  );
};

const styles = RStyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 16 } });
