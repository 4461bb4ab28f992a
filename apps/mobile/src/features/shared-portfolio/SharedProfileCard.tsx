import type { DashboardRecord } from '@korvane/portfolio';
import { getFullName } from '@korvane/profile';
import { useLocalizeCountryWithFlag } from '@korvane/settings/countries';
import { getThumbnail } from '@korvane/thumbnails';
import { CachedImage, createDynamicStyles, Typography } from '@korvane/ui-kit';
import { stripHTML } from '@korvane/utils';
import { View } from 'react-native';
import { MentionableTextContainer } from '../../components/rich-text/MentionableTextContainer';
import { TEST_IDS } from '../../test-ids';
import { Avatar } from '../../ui-kit/Avatar';
import { Divider } from '../../ui-kit/Divider';
import { SCREEN_PADDING } from '../../ui-kit/page-layout';

type Props = { profile: NonNullable<DashboardRecord['profile']> };

/** Whose portfolio is shown. */
export const SharedProfileCard = ({ profile }: Props) => {
  const styles = useStyles();
  const country = useLocalizeCountryWithFlag(profile.country);
  const { description, username } = profile;
  const background = getThumbnail(profile.backgroundThumbnails)?.url;
  return (
    <View>
      {background && (
        <View style={styles.top}>
          <CachedImage source={{ uri: background }} style={styles.background} />
        </View>
      )}
      <View style={styles.person}>
        <Avatar
          size={Avatar.SIZES.BIG}
          source={getThumbnail(profile.avatarThumbnails)?.url}
          withOutline
        />
        <Typography.Headline
          numberOfLines={1}
          role="heading"
          size="hero"
          testID={TEST_IDS.PROFILE_SCREEN.FULL_NAME}
        >
          {getFullName(profile)}
        </Typography.Headline>
        <Typography color="secondary" numberOfLines={1} testID={TEST_IDS.PROFILE_SCREEN.USER_NAME}>
          {[`@${username}`, country].filter(Boolean).join(' · ')}
        </Typography>
        {description && (
          <MentionableTextContainer
            contentPadding={SCREEN_PADDING}
            description={stripHTML(description)}
            numberOfLines={3}
            size="large"
            style={styles.description}
          />
        )}
      </View>
      <Divider style={styles.end} />
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  // The picture reaches under the person.
  top: { height: 78 },
  background: { width: '100%', height: 128 },
  person: { alignItems: 'flex-start', gap: 6, padding: 16 },
  description: { alignSelf: 'stretch', marginTop: 10 },
  end: { backgroundColor: palette.profileBackground },
}));
