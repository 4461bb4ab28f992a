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
 * Until the signed-in member's own profile is loaded, only the settings.
 */
export const HeaderControls = ({ profile }: { profile?: ProfileRecord }) => (
  <View style={styles.row}>
    {profile && <ShareButton profile={profile} />}
    <LastButton profile={profile} />
  </View>
);

const LastButton = ({ profile }: { profile?: ProfileRecord }) =>
  useIsMe(profile?.username) || !profile ? (
    <SettingsButton />
  ) : (
    <FollowPromptButton profile={profile} testID={TEST_IDS.PROFILE_SCREEN.FOLLOW_PROMPT_BUTTON} />
  );

const ShareButton = ({ profile }: { profile: ProfileRecord }) => {
  const { t } = useTranslation();
  const { user_id, username } = profile;
  const share = useProfileShare({
    analytics: { event: EVENTS.PROFILE_SHARED, payload: { user_id, source: 'profile' } },
  });
  const press = () =>
    share({ entityCode: username, profile }).catch((error: unknown) => {
      Logger.error(error);
      Toast.error();
    });
  return (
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
  );
};

const styles = RStyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 16 } });
