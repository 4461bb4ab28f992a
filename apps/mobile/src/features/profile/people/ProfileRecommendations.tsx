import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ListedProfile } from '../../../components/people/ProfileList';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';
import { FlatList } from '../../../ui-kit/FlatList';
import { ProfileRecommendation } from './ProfileRecommendation';
import { useProfileRecomendations } from './use-profile-recomendations';

type Props = Partial<ComponentProps<typeof FlatList<ListedProfile>>> & {
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The person beside whom they are shown: the server may not have heard yet who follows them. */
  beside: string;
};

const TEST = TEST_IDS.PROFILE_SCREEN;
/** More than this many don't fit beside each other. */
const SEEN_AT_ONCE = 3;

/** People whom one might want to follow, side by side. */
export const ProfileRecommendations = ({ beside, wrapperStyle, ...list }: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { data, deleteSuggestion, fetchMoreData } = useProfileRecomendations();
  const others = data.filter(({ username }) => username !== beside);
  if (others.length === 0) return null;
  return (
    <View style={[styles.block, wrapperStyle]} testID={TEST.RECOMMENDATIONS}>
      <View style={styles.header}>
        <Typography.Headline size="medium">{t('shared:suggested')}</Typography.Headline>
        {others.length > SEEN_AT_ONCE && (
          <Button
            color="link"
            onPress={() => navigate(ROUTE.SHARED_ROUTES.PROFILE.PROFILE_RECOMMENDATIONS)}
            testID={TEST.SHOW_ALL_SUGGESTION}
            type="plaintext"
          >
            {t('shared:suggested_show_all')}
          </Button>
        )}
      </View>
      <FlatList<ListedProfile>
        horizontal
        contentContainerStyle={styles.cards}
        style={styles.list}
        maxToRenderPerBatch={6}
        windowSize={5}
        {...list}
        data={others}
        keyExtractor={({ username }) => username}
        onEndReached={() => fetchMoreData()}
        renderItem={({ index, item }) => (
          <ProfileRecommendation {...item} deleteSuggestion={deleteSuggestion} index={index} />
        )}
      />
    </View>
  );
};

const styles = RStyleSheet.create({
  block: { paddingHorizontal: 16 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 12,
  },
  // Cards come and go at the edge of the screen.
  list: { marginHorizontal: -16 },
  cards: { gap: 8, paddingLeft: 16, paddingRight: 25 },
});
