import { useRetryWhenOnline } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { ScrollView, View } from 'react-native';
import { ActivityIndicator } from '../../../../components/ActivityIndicator';
import { LoadFailed } from '../../../../components/LoadFailed';
import { NoSearchResults } from '../../../../components/search/NoSearchResults';
import { useAnnouncedResults } from '../../../../components/search/use-announced-results';
import { Page } from '../../../../controls/Page';
import { Search } from '../../../../controls/Search/Search';
import { makeScreen } from '../../../../navigation/make-screen';
import { useNavigation } from '../../../../navigation/use-navigation';
import { TEST_IDS } from '../../../../test-ids';
import { needFetchMore } from '../../../../utils/need-fetch-more';
import { mergeAttachments } from '../../attachments';
import { usePostCreationContext } from '../../post-creation-context';
import { GifGalleryItem } from './GifGalleryItem';
import { useGiphy } from './use-giphy';

const IDS = TEST_IDS.POST_CREATION.GIF_SEARCH;

/** The service demands to be named beside the search, in these words in every language. */
const [POWERED_BY, SERVICE] = ['Powered by ', 'GIPHY'];

/** Searches for a GIF. The chosen one replaces all pictures of the post. */
export const GifGalleryScreen = makeScreen(function GifGallery() {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const { handleChange } = usePostCreationContext();
  const { found, search, fetchMore, retry, ...field } = useGiphy();
  const { count, error, list, loading, text } = found;
  useRetryWhenOnline(retry, error);
  useAnnouncedResults({ query: text, count: list.length, loading });

  const select = (address: string) => {
    handleChange({ attachments: mergeAttachments({ prev: [], next: [address] }) });
    goBack();
  };
  return (
    <Page hasNavigation hasPadding>
      <View style={styles.field}>
        <Search
          autoCorrect
          name="gif-search"
          onChange={field.handleChange}
          placeholder={`${t('shared:search')} GIF`}
          testID={IDS.INPUT}
          value={search}
        />
      </View>
      <Typography align="right" color="secondary" size="small" style={styles.mark}>
        {POWERED_BY}
        <Typography color="secondary" size="small" weight="bold">
          {SERVICE}
        </Typography>
      </Typography>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        onScroll={({ nativeEvent }) => needFetchMore(nativeEvent) && fetchMore()}
        scrollEventThrottle={400}
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
      >
        <View style={styles.columns}>
          {[0, 1].map((side) => (
            <View key={side} style={styles.column}>
              {list.map(
                (gif, index) =>
                  index % 2 === side && (
                    <GifGalleryItem
                      {...gif}
                      key={gif.id}
                      onSelect={select}
                      testID={`${IDS.ITEM}_${gif.id}`}
                    />
                  ),
              )}
            </View>
          ))}
        </View>
        {count === 0 && !loading && <NoSearchResults query={text} />}
        {error && list.length === 0 && <LoadFailed onRetry={retry} />}
        <ActivityIndicator active={loading} />
      </ScrollView>
    </Page>
  );
});

const styles = RStyleSheet.create({
  field: { flexDirection: 'row', paddingTop: 12 },
  mark: { marginVertical: 6 },
  // As wide as the screen, so that it doesn't cut off the outline of a focused GIF.
  scroller: { marginHorizontal: -16, marginTop: -4 },
  content: { paddingHorizontal: 16, paddingTop: 4 },
  columns: { flexDirection: 'row', gap: 8 },
  column: { flex: 1 },
});
