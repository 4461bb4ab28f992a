import type { PagedSection } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { useState } from 'react';
import { View } from 'react-native';
import { BouncedSearch } from '../../components/search/BouncedSearch';
import { NoSearchResults, NoSearchResultsHelper } from '../../components/search/NoSearchResults';
import { SearchResultList } from '../../components/search/SearchResultList';
import { makeScreen } from '../../navigation/make-screen';
import type { ROUTE } from '../../navigation/route';
import { Page } from '../../ui-kit/Page';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.MAIN.SEARCH.RESULTS]: Props;
  }
}

type Props = { category: PagedSection; search: string };

/** All that a text finds of one section. */
const SearchResults = ({ category, search }: Props) => {
  const { t } = useTranslation();
  const [text, setText] = useState(search);
  return (
    <Page hasNavigation>
      <View style={styles.field}>
        <BouncedSearch
          animatable
          clearable
          defaultValue={search}
          name="search"
          onChange={setText}
          placeholder={t('shared:search_result_placeholder')}
        />
      </View>
      <SearchResultList
        category={category}
        ListEmptyComponent={
          <NoSearchResults query={text}>
            <NoSearchResultsHelper i18nKey="no_results_helper_instruments" ns="search" />
          </NoSearchResults>
        }
        search={text}
        source="global"
      />
    </Page>
  );
};

export const SearchResultsScreen = makeScreen(SearchResults, { safeAreaProps: { skip: true } });

const styles = RStyleSheet.create({
  field: { paddingHorizontal: 16, paddingBottom: 8, paddingTop: 2 },
});
