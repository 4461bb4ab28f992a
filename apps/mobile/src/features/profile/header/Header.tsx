import { getPositionAmount } from '@korvane/portfolio';
import { useIsMe, useIsMeModerator, type useProfile, useRelations } from '@korvane/profile';
import { getProfileSmallBackground } from '@korvane/thumbnails';
import { RStyleSheet } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { PersonalInfo } from '../../../components/people/PersonalInfo';
import { ProfileBackgroundImage } from '../../../components/people/ProfileBackgroundImage';
import { ProfileDescription } from '../../../components/people/ProfileDescription';
import { Divider } from '../../../controls/Divider';
import { makeLazyComponent } from '../../../navigation/make-lazy-component';
import type { ProfileRecord } from '../profile-record';
import { BlockedOrPrivatePrompt } from './BlockedOrPrivatePrompt';
import { ProfileCounts } from './ProfileCounts';
import { ProfileFollowing } from './ProfileFollowing';

const ModerateBio = makeLazyComponent(
  async () => (await import('../moderation/ModerateBio')).ModerateBio,
);
const ModerateImages = makeLazyComponent(
  async () => (await import('../moderation/ModerateImages')).ModerateImages,
);
const ProfileChecklist = makeLazyComponent(
  async () => (await import('./ProfileChecklist')).ProfileChecklist,
);
const ReferralBanner = makeLazyComponent(
  async () => (await import('./ReferralBanner')).ReferralBanner,
);

type Props = {
  profile: ProfileRecord;
  dashboard: ReturnType<typeof useProfile>['dashboard'];
  /** The followers that the profile and the reader have in common. */
  mutual: ComponentProps<typeof ProfileFollowing>['mutual'];
  /** The member's full name: the title of the screens that are opened from here. */
  title: string;
  isSamplePortfolio: boolean;
  isRefreshing: boolean;
};

/** The upper part of a profile page, above its tabs. */
export const Header = ({
  profile,
  dashboard,
  mutual,
  title,
  isSamplePortfolio,
  isRefreshing,
}: Props) => {
  const { description, id, is_moderator, is_public, username } = profile;
  const isMe = useIsMe(username);
  const { isBlocked = false, isPrivate = false } = useRelations(profile);
  const isHidden = isBlocked || isPrivate;
  const isModerating = useIsMeModerator() && !isMe;
  const moderateImages = isModerating && <ModerateImages profile={profile} />;
  return (
    <View>
      <ProfileBackgroundImage
        moderateIcon={moderateImages}
        value={getProfileSmallBackground(profile.thumbnail)}
      />
      <View style={styles.content}>
        <PersonalInfo isMe={isMe} moderateIcon={moderateImages} profile={profile} />
        {!isBlocked && Boolean(description) && (
          <ProfileDescription
            description={description ?? ''}
            isRefreshing={isRefreshing}
            moderateIcon={isModerating && <ModerateBio profile={profile} />}
          />
        )}
      </View>
      <Divider style={styles.divider} />
      <View style={[styles.content, styles.end]}>
        {!isHidden && (
          <ProfileCounts
            followees_count={profile.followees_count}
            followers_count={profile.followers_count}
            id={id}
            isMe={isMe}
            positions_count={getPositionAmount(dashboard ?? {})}
            style={styles.counts}
            title={title}
            username={username}
          />
        )}
        {isMe && <ProfileChecklist isSamplePortfolio={isSamplePortfolio} />}
        {!isMe && (
          <ProfileFollowing
            id={id}
            is_moderator={is_moderator}
            is_public={is_public}
            mutual={mutual}
            title={title}
            username={username}
          />
        )}
        {isHidden && <BlockedOrPrivatePrompt isBlocked={isBlocked} username={username} />}
        {isMe && <ReferralBanner />}
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  content: { paddingHorizontal: 16 },
  divider: { marginTop: 16 },
  counts: { marginTop: 16 },
  end: { paddingBottom: 8 },
});
