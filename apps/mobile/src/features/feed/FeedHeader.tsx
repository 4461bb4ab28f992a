import { useMyBaseProfile } from '@korvane/profile';
import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, px2dp, Touchable } from '@korvane/ui-kit';
import { KorvaneLogo } from '@korvane/ui-kit/icons/KorvaneLogo';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Bell } from '../../components/notifications/Bell';
import { useGoToMyProfile } from '../../components/people/use-go-to-profile';
import { Avatar } from '../../controls/Avatar';
import { SvgContainer } from '../../controls/SvgContainer';
import { TEST_IDS } from '../../test-ids';

const { HEADER, NOTIFICATION_BUTTON, PROFILE_BUTTON } = TEST_IDS.HOME_SCREEN;

/** The feed's header: the member's avatar, the logo and the notifications. */
export const FeedHeader = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  const profile = useMyBaseProfile();
  return (
    <View style={[styles.header, { paddingTop: top || px2dp(16) }]} testID={HEADER}>
      <View style={styles.part}>
        <Touchable
          accessibilityLabel={t('navigation:profile')}
          accessibilityRole="button"
          activeOpacity={1}
          hitSlop={12}
          onPress={useGoToMyProfile()}
          testID={PROFILE_BUTTON}
        >
          <Avatar size={Avatar.SIZES.TINY} source={getProfileSmallAvatar(profile?.thumbnail)} />
        </Touchable>
      </View>
      <View
        accessible
        aria-label={t('navigation:home')}
        role="heading"
        style={[styles.part, styles.centre]}
      >
        <SvgContainer height={24} width={15}>
          <KorvaneLogo />
        </SvgContainer>
      </View>
      <View style={[styles.part, styles.end]}>
        <Bell testID={NOTIFICATION_BUTTON} />
      </View>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    backgroundColor: palette.backgroundBody,
  },
  part: { flex: 1, alignItems: 'flex-start' },
  centre: { alignItems: 'center' },
  end: { alignItems: 'flex-end' },
}));
