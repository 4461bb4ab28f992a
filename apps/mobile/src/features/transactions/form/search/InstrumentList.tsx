import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ReactElement } from 'react';
import { Keyboard, SectionList } from 'react-native';
import { SecurityItem } from '../../../../components/Instrument/SecurityItem';
import { SearchSection } from '../../../../pending/search';
import { TEST_IDS } from '../../../../test-ids';
import type { FoundInstrument } from './use-instrument-search';

type Props = {
  /** A title, a translation key, is shown where there is something under it. */
  sections: readonly { title?: string; data: readonly FoundInstrument[] }[];
  onPress: (instrument: FoundInstrument) => void;
  ListEmptyComponent?: ReactElement;
};

export const InstrumentList = ({ sections, onPress, ListEmptyComponent }: Props) => {
  const { t } = useTranslation();
  return (
    <SectionList
      contentContainerStyle={styles.content}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ symbol }) => symbol}
      ListEmptyComponent={ListEmptyComponent}
      onScrollBeginDrag={Keyboard.dismiss}
      renderItem={({ item }) => (
        <SecurityItem
          {...item}
          onPress={() => onPress(item)}
          testID={TEST_IDS.SEARCH.SUGGESTED[SearchSection.INSTRUMENTS]}
        />
      )}
      renderSectionHeader={({ section: { title } }) =>
        title ? (
          <Typography.Headline color="secondary" role="heading" size="small" style={styles.title}>
            {t(title)}
          </Typography.Headline>
        ) : null
      }
      sections={sections.filter(({ data }) => data.length > 0)}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled={false}
    />
  );
};

const styles = RStyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 15 },
  title: { marginVertical: 12 },
});
