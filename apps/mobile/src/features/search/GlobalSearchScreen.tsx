/*
 * Shows the global search field with its suggestions and opens the list of results. Pressing Enter
 * navigates to the results screen with the text and a category, which is instruments if the search
 * names none. A double tap on the tab of this screen turns on autoFocus for the field.
 */
import { SearchSection } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { px2dp } from '@korvane/ui-kit';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GlobalSearch } from '../../components/search/GlobalSearch';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import { ROUTE } from '../../navigation/route';
import { EDGES } from '../../navigation/SafeAreaView';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';
import { useDoubleTap } from './use-double-tap';

const GlobalSearchPage = () => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // A device with an inset at the top needs less padding, 10 instead of 20, because the safe area
  // already adds space there.
  const { top } = useSafeAreaInsets();
  return (
    <Page hasNavigation style={{ paddingTop: px2dp(top > 0 ? 10 : 20) }}>
      <GlobalSearch
        autoFocus={useDoubleTap()}
        cancelable
        cancelOnFocused
        lastSearchedLimit={3}
        mostSearchedLimit={3}
        onPressEnter={(search, category = SearchSection.INSTRUMENTS) =>
          navigate(ROUTE.MAIN.SEARCH.RESULTS, { category, search })
        }
        placeholder={t('shared:global_search')}
        source="global"
        testID={TEST_IDS.SEARCH.MAIN_INPUT}
        title={t('shared:search')}
      />
    </Page>
  );
};

export const GlobalSearchScreen = makeScreen(GlobalSearchPage, {
  safeAreaProps: { edges: [EDGES.top] },
});
