import type { DashboardRecord } from '@korvane/portfolio';
import { useLocalizeCountryWithFlag } from '@korvane/settings/countries';
import { getThumbnail } from '@korvane/thumbnails';
import { CachedImage, createDynamicStyles, Typography } from '@korvane/ui-kit';
import { stripHTML } from '@korvane/utils';
import { View } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { Avatar } from '../../ui-kit/Avatar';
import { Divider } from '../../ui-kit/Divider';
import { ShortenedText } from './ShortenedText';

type Props = { profile: NonNullable<DashboardRecord['profile']> };

/** Whose portfolio is shown. */
export const SharedProfileCard = ({ profile }: Props) => {
  const styles = useStyles();
  const country = useLocalizeCountryWithFlag(profile.country);
  const { description, first_name, last_name, username } = profile;
  const background = getThumbnail(profile.backgroundThumbnails)?.url;
  const name = [first_name, last_name].filter(Boolean).join(' ') || username;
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
          {name}
        </Typography.Headline>
        <Typography color="secondary" numberOfLines={1} testID={TEST_IDS.PROFILE_SCREEN.USER_NAME}>
          {[`@${username}`, country].filter(Boolean).join(' · ')}
        </Typography>
        {Boolean(description) && <ShortenedText text={stripHTML(description ?? '')} />}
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
  end: { backgroundColor: palette.profileBackground },
}));
