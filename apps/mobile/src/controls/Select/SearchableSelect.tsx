import { useTranslation } from '@korvane/translations';
import { px2dp, RStyleSheet, Typography } from '@korvane/ui-kit';
import { isIncludeString, useDebounce } from '@korvane/utils';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Search } from '../Search/Search';
import { useAnnouncedOnPhones } from '../use-announced';
import type { SelectValue } from './OptionList';
import { Select, type SelectProps } from './Select';

type Props<Value extends SelectValue> = SelectProps<Value> & {
  searchPlaceholder?: string;
  testID?: string;
};

/** A select whose options can be searched by text or value. */
export const SearchableSelect = <Value extends SelectValue>({
  options = [],
  searchPlaceholder,
  listStyle,
  testID,
  ...props
}: Props<Value>) => {
  const { t } = useTranslation();
  const [query, setQuery] = useState('');
  // Phone keyboards add a space after a suggested word.
  const search = useDebounce(query, undefined, { delay: 200 }).trim();
  const { height } = useWindowDimensions();
  const found = search
    ? options.map((option) => ({
        ...option,
        hidden: ![String(option.value ?? ''), option.text].some((text) =>
          isIncludeString(text, search),
        ),
      }))
    : options;
  const isNothingFound = search !== '' && found.every(({ hidden }) => hidden);
  const notice = isNothingFound ? t('search:no_results_title', { query: search }) : undefined;
  useAnnouncedOnPhones(notice);
  return (
    <Select
      {...props}
      header={
        <>
          <Search
            clearable
            classes={{ container: styles.search }}
            name="searchable-select"
            onChange={setQuery}
            placeholder={searchPlaceholder}
            value={query}
          />
          {/*
           * Always mounted, because screen readers only announce changes of an existing live
           * region.
           */}
          <View role="status">
            {notice && (
              <Typography align="center" color="secondary">
                {notice}
              </Typography>
            )}
          </View>
        </>
      }
      listStyle={[{ height: height - px2dp(300) }, listStyle]}
      options={found}
      previewCompTestID={testID}
    />
  );
};

const styles = RStyleSheet.create({ search: { top: -20 } });
