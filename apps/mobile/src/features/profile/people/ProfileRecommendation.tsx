import { getFullName } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { View } from 'react-native';
import { FollowButton } from '../../../components/people/FollowButton';
import type { ListedProfile } from '../../../components/people/ProfileList';
import { getSmallAvatar } from '../../../components/people/person';
import { Avatar } from '../../../controls/Avatar';
import { SvgContainer } from '../../../controls/SvgContainer';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';

type Props = ListedProfile & {
  description?: string | null;
  /** The position in the list, for the test ID. */
  index: number;
  deleteSuggestion: (id: number) => void;
};

const TEST = TEST_IDS.PROFILE_SCREEN;

/** A card that suggests a member to follow. */
export const ProfileRecommendation = ({ deleteSuggestion, index, ...profile }: Props) => {
  const { t } = useTranslation();
  const { push } = useNavigation();
  const styles = useStyles();
  const { description, id, username } = profile;
  const open = () => {
    if (username) push(ROUTE.SHARED_ROUTES.PROFILE.PROFILE, { username });
  };
  return (
    <View style={styles.card}>
      <Touchable
        accessibilityRole="link"
        onPress={open}
        style={styles.person}
        testID={`${TEST.SUGGESTION_PROFILE}_${index}`}
      >
        <Avatar size={Avatar.SIZES.SMALL} source={getSmallAvatar(profile)} />
        <Typography align="center" numberOfLines={1} style={styles.name} weight="bold">
          {getFullName(profile)}
        </Typography>
        <Typography align="center" color="secondary" numberOfLines={1} size="medium">
          {description}
        </Typography>
      </Touchable>
      <FollowButton
        block
        classes={{ root: styles.follow }}
        profile={profile}
        testID={`${TEST.SUGGESTION_FOLLOW}_${index}`}
      />
      <Touchable
        accessibilityRole="button"
        activeOpacity={1}
        aria-label={t('profile:remove', { name: getFullName(profile) })}
        onPress={() => deleteSuggestion(id)}
        style={styles.discard}
        testID={`${TEST.SUGGESTION_DELETE}_${index}`}
      >
        <SvgContainer size={16}>
          <XOutlined />
        </SvgContainer>
      </Touchable>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  card: {
    width: 228,
    height: 182,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: palette.tabbarBorderColor,
  },
  person: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { marginTop: 8 },
  follow: { alignSelf: 'stretch' },
  // The icon is 12 from both edges, and the padding makes its touch area larger.
  discard: { position: 'absolute', top: 0, right: 0, padding: 12 },
}));
