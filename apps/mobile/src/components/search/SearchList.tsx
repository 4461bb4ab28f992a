/*
 * Shows search results or suggestions as one scrolling list whose sections can bring their own
 * row, header and footer. The items of all sections are counted for the screen reader, and
 * sections without data are dropped before they reach the list. The row of an item follows from
 * its section or, failing that, from its `__typename`. A press runs the handler of the section
 * first and then reports the choice.
 */
import { type TextKey, useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useListRow } from '@korvane/ui-kit';
import { sumBy } from 'es-toolkit/math';
import type { ComponentType, ReactElement } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import { type SearchedItem, TYPENAME_TO_CATEGORY } from '../../store/last-searches';
import { TEST_IDS } from '../../test-ids';
import { ActivityIndicator } from '../ActivityIndicator';
import type { InstrumentRecord } from '../Instrument/use-instrument';
import { LoadFailed } from '../LoadFailed';
import { componentByCategory } from './component-by-category';
import { useAnnouncedResults } from './use-announced-results';
import { useReportChoice } from './use-report-choice';

/** An instrument. Other sections contain profiles and posts. */
export type SearchResult = SearchedItem & InstrumentRecord & { symbol: string };

/** Props of a row, besides the fields of the result itself. */
type SearchRowProps<Item> = Item & {
  item: Item;
  search: string;
  onPress: () => void;
  testID?: string;
};

export type SearchListSection<Item extends SearchedItem> = {
  /**
   * Not read by this list, which takes the category of a row from the item.
   */
  category?: string;
  /**
   * If this is empty, the whole section is left out, including its header and footer.
   */
  data: readonly Item[];
  /** A translation key. */
  title?: TextKey;
  /** Replaces the title. */
  sectionHeader?: ReactElement;
  sectionFooter?: ReactElement;
  /** Replaces the default row. */
  component?: ComponentType<SearchRowProps<Item>>;
  componentProps?: {
    /**
     * `setSearch` is undefined if the list was given none, so a handler has to check it before the
     * call.
     */
    onPress?: (item: Item, setSearch: ((text: string) => void) | undefined) => void;
  };
};

type ListProps<Item extends SearchedItem> = SectionListProps<Item, SearchListSection<Item>>;

/**
 * The remaining list props are spread last and so override the defaults set here, such as
 * `keyboardDismissMode`. `ListEmptyComponent` is taken out before, because it may only appear once
 * a search has ended without failing.
 */
type Props<Item extends SearchedItem> = Omit<ListProps<Item>, 'sections'> & {
  sections: readonly SearchListSection<Item>[];
  search: string;
  searching: boolean;
  /** Passed to `onPress` of the sections. */
  setSearch?: (text: string) => void;
  /** Where the search takes place, for analytics. Without it, no events are sent. */
  source?: string;
  /** Set if the search has failed; repeats it. */
  onRetry?: () => void;
};

/** Search results by section, or suggestions while the field is empty. */
export const SearchList = <Item extends SearchedItem>({
  sections,
  search,
  searching,
  setSearch,
  source,
  onRetry,
  ListEmptyComponent,
  ...props
}: Props<Item>) => {
  const { t } = useTranslation();
  const Row = useListRow();
  const reportChoice = useReportChoice({ source, search });
  // Sections with 3, 0 and 2 items give 5. The suggestions below an empty field are counted too,
  // but not announced, since the query is empty then.
  const count = sumBy(sections, ({ data }) => data.length);
  useAnnouncedResults({ query: search, count, loading: searching });
  const renderNothing = () => {
    if (searching) return <ActivityIndicator active style={styles.spinner} />;
    // The order matters: a running search hides an earlier failure, and a failure hides the
    // message that nothing was found. With an empty `search` the result is an empty string, which
    // `|| undefined` turns into no component below.
    return onRetry ? <LoadFailed onRetry={onRetry} /> : search && ListEmptyComponent;
  };

  return (
    <SectionList
      CellRendererComponent={Row}
      contentContainerStyle={styles.content}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ id, symbol }) => String(symbol ?? id)}
      ListEmptyComponent={renderNothing() || undefined}
      renderItem={({ item, section }) => {
        const category = TYPENAME_TO_CATEGORY[item.__typename ?? ''];
        // A component of the section applies to all its items. Without one, an undefined category
        // ends up with the instrument row, the default of `componentByCategory`. The type argument
        // is a mere assertion there, so the compiler doesn't notice a row that needs other props.
        const Result = section.component ?? componentByCategory<SearchRowProps<Item>>(category);
        return (
          <Result
            {...item}
            item={item}
            onPress={() => {
              section.componentProps?.onPress?.(item, setSearch);
              reportChoice(item);
            }}
            search={search}
            testID={category && TEST_IDS.SEARCH.SUGGESTED[category]}
          />
        );
      }}
      renderSectionFooter={({ section: { sectionFooter } }) => sectionFooter ?? null}
      renderSectionHeader={({ section: { sectionHeader, title } }) =>
        sectionHeader ??
        (title ? (
          <Typography.Headline color="secondary" headingLevel={2} size="small" style={styles.title}>
            {t(title)}
          </Typography.Headline>
        ) : null)
      }
      sections={sections.filter(({ data }) => data.length > 0)}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled={false}
      {...props}
    />
  );
};

const styles = RStyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 15 },
  title: { marginVertical: 12 },
  spinner: { marginTop: 30 },
});
