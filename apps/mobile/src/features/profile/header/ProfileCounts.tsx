import { ProfileSearchListType } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEXTS_APART } from '../../../controls/texts-apart';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';

type Props = {
  followers_count?: number | null;
  followees_count?: number | null;
  positions_count?: number | null;
  username: string;
  id: number;
  /** The title of the lists that open from here. */
  title: string;
  isMe: boolean;
  style?: StyleProp<ViewStyle>;
};

type Entry = { label: string; value: number; testID: string; listType?: ProfileSearchListType };

const TEST = TEST_IDS.PROFILE_SCREEN;
const SEPARATOR = '  ·  ';

/** The numbers of followers, followed members and positions. */
export const ProfileCounts = ({
  followees_count,
  followers_count,
  id,
  isMe,
  positions_count,
  style,
  title,
  username,
}: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const followers: Entry = {
    label: t('relations:followers'),
    value: followers_count ?? 0,
    testID: TEST.FOLLOWERS,
    listType: ProfileSearchListType.FOLLOWED_BY,
  };
  const following: Entry = {
    label: t('relations:following'),
    value: followees_count ?? 0,
    testID: TEST.FOLLOWING,
    listType: ProfileSearchListType.FOLLOWS,
  };
  const positions: Entry = {
    label: t('dashboard:positions'),
    value: positions_count ?? 0,
    testID: TEST.POSITIONS,
  };
  const entries = [followers, following, positions].filter(
    (entry) => entry.value > 0 || (isMe && entry === positions),
  );
  if (!entries.length) return null;

  const openList = (type: ProfileSearchListType) => {
    if (!title || !username || !id) return;
    navigate(ROUTE.SHARED_ROUTES.PROFILE.PROFILE_LIST, {
      username,
      headerTitle: title,
      type,
      counts: { followers_count: followers.value, followees_count: following.value },
      profileId: id,
    });
  };

  return (
    <View {...TEXTS_APART} style={[styles.row, style]} testID={TEST.COUNTS}>
      {entries.map(({ label, listType, testID, value }, index) => (
        <Fragment key={testID}>
          {index > 0 && <Typography color="secondary">{SEPARATOR}</Typography>}
          <Touchable
            accessibilityRole={listType && 'button'}
            aria-label={listType && `${value} ${label}`}
            disabled={!listType}
            hitSlop={10}
            onPress={() => listType && openList(listType)}
            style={styles.entry}
            testID={testID}
          >
            <Typography size="medium" testID={`${testID}_COUNTER`} weight="bold">
              {value}
            </Typography>
            <Typography color="secondary" size="medium">
              {label}
            </Typography>
          </Touchable>
        </Fragment>
      ))}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
