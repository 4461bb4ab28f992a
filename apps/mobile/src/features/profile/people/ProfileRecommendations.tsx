import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PagedList } from '../../../components/PagedList';
import type { ListedProfile } from '../../../components/people/ProfileList';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';
import { ProfileRecommendation } from './ProfileRecommendation';
import { useProfileRecomendations } from './use-profile-recomendations';

type Props = Partial<ComponentProps<typeof PagedList<ListedProfile>>> & {
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The member whose page this is. Left out, because the server may still suggest them. */
  beside: string;
};

const TEST = TEST_IDS.PROFILE_SCREEN;
/** The link to the whole list is shown if there are more than this. */
const PREVIEW_LENGTH = 3;

/** Suggested members to follow, side by side. */
export const ProfileRecommendations = ({ beside, wrapperStyle, ...list }: Props) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { data, deleteSuggestion, fetchMoreData, retryPage } = useProfileRecomendations();
  const others = data.filter(({ username }) => username !== beside);
  if (others.length === 0) return null;
  return (
    <View style={[styles.block, wrapperStyle]} testID={TEST.RECOMMENDATIONS}>
      <View style={styles.header}>
        <Typography.Headline size="medium">{t('shared:suggested')}</Typography.Headline>
        {others.length > PREVIEW_LENGTH && (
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
      <PagedList<ListedProfile>
        horizontal
        contentContainerStyle={styles.cards}
        style={styles.list}
        maxToRenderPerBatch={6}
        windowSize={5}
        {...list}
        data={others}
        keyExtractor={({ username }) => username}
        ListFooterComponentStyle={styles.footer}
        onEndReached={fetchMoreData}
        onRetryPage={retryPage}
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
  // Lets the cards scroll up to the edge of the screen.
  list: { marginHorizontal: -16 },
  footer: { justifyContent: 'center' },
  cards: { gap: 8, paddingLeft: 16, paddingRight: 25 },
});
