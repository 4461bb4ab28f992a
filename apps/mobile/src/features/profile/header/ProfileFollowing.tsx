import {
  type RelatedProfile,
  useFollowClick,
  useIsJustSubscribed,
  useRelations,
} from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { CheckOutlined } from '@korvane/ui-kit/icons/CheckOutlined';
import { ClockOutlined } from '@korvane/ui-kit/icons/ClockOutlined';
import { useConfirmation } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useAuthPermission } from '../../../components/GuestSheet/use-auth-permission';
import { runLinearLayoutAnimation } from '../../../navigation/layout-animations';
import { TEST_IDS } from '../../../test-ids';
import { MutualProfiles } from '../people/MutualProfiles';
import { ProfileRecommendations } from '../people/ProfileRecommendations';

type Props = RelatedProfile & {
  mutual: ComponentProps<typeof MutualProfiles>['profiles'];
  /** The title of the profile page. */
  title: string;
};

/** The follow button, common followers, and suggestions after a follow. */
export const ProfileFollowing = ({ mutual, title, ...profile }: Props) => {
  const { t } = useTranslation();
  const { username } = profile;
  const { followStatus, followText, isFollowing, isPending } = useRelations(profile);
  const isJustSubscribed = useIsJustSubscribed(followStatus);
  const follow = useAuthPermission(useFollowClick(profile));
  const [confirmation, askToUnfollow] = useConfirmation({
    title: '',
    text: () => ({ i18nKey: 'community_deprecated:unfollow_confirm', values: { username } }),
    acceptButtonText: t('shared:yes'),
    accept: follow,
  });
  const press = () => {
    if (isFollowing) return askToUnfollow();
    runLinearLayoutAnimation(125);
    follow();
  };
  return (
    <View style={styles.block} testID={TEST_IDS.PROFILE_SCREEN.FOLLOWING_USER}>
      <MutualProfiles profiles={mutual} title={title} username={username} />
      <Button
        accessibilityState={{ checked: isFollowing }}
        aria-label={followText}
        block
        iconEnd={isFollowing ? <CheckOutlined /> : undefined}
        iconStart={isPending ? <ClockOutlined /> : undefined}
        onPress={press}
        size="large"
        testID={TEST_IDS.PROFILE_SCREEN.FOLLOW_BUTTON}
        type={isFollowing || isPending ? 'outlined' : 'filled'}
      >
        {followText}
      </Button>
      {confirmation}
      {isJustSubscribed && (
        <View style={styles.suggestions}>
          <ProfileRecommendations beside={username} wrapperStyle={styles.wide} />
        </View>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  block: { marginTop: 24 },
  suggestions: { marginTop: 24 },
  wide: { paddingHorizontal: 0 },
});
