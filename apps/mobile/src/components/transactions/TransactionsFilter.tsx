import { TRANSACTION_FILTERS } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { Dimensions } from 'react-native';
import { BottomSheet } from '../../controls/BottomSheet/BottomSheet';
import { BottomSheetFlatList } from '../../controls/BottomSheet/BottomSheetFlatList';
import { SHEET_PADDING_BOTTOM } from '../../controls/BottomSheet/ContentWrapper';
import { useBottomSheetControllers } from '../../controls/BottomSheet/use-bottom-sheet-controllers';
import { SelectOption } from '../../controls/Select/SelectOption';
import { SvgContainer } from '../../controls/SvgContainer';
import { HeaderRight } from '../../navigation/headers';
import { TEST_IDS } from '../../test-ids';
import { TRANSACTION_FILTER_ICONS, TRANSACTION_TEST_IDS } from './transaction-icons';
import { usePortfolioTransactionFilter } from './use-transaction-filter';

/** Button in the screen's header that shows the current filter and opens the list of filters. */
export const TransactionsFilter = () => {
  const { t } = useTranslation();
  const [isOpen, open, close] = useBottomSheetControllers();
  const [{ selectedFilter }, { onChange }] = usePortfolioTransactionFilter();
  const title = t('transactions:filter');
  const chosen = TRANSACTION_FILTERS.find(({ type }) => type === selectedFilter);
  return (
    <>
      <HeaderRight>
        <Touchable
          aria-label={`${title}: ${chosen && t(chosen.i18nKey)}`}
          onPress={open}
          role="button"
          style={styles.button}
          testID={TEST_IDS.TRANSACTIONS.FILTER}
        >
          <SvgContainer>{TRANSACTION_FILTER_ICONS[selectedFilter]}</SvgContainer>
        </Touchable>
      </HeaderRight>
      <BottomSheet hasList isMenu onClose={close} open={isOpen} title={title}>
        <BottomSheetFlatList
          contentContainerStyle={styles.options}
          data={TRANSACTION_FILTERS}
          keyExtractor={({ type }) => type}
          renderItem={({ item: { i18nKey, type } }) => (
            <SelectOption
              icon={TRANSACTION_FILTER_ICONS[type]}
              onPress={() => {
                close();
                onChange(type);
              }}
              testID={TRANSACTION_TEST_IDS[type]}
              text={t(i18nKey)}
            />
          )}
          style={[styles.list, LIST_HEIGHT]}
        />
      </BottomSheet>
    </>
  );
};

const LIST_HEIGHT = { height: Dimensions.get('screen').height * 0.75 };

const styles = RStyleSheet.create({
  // Makes the touch area larger than the icon.
  button: { margin: -10, padding: 10, outlineOffset: -8 },
  // Otherwise there would be an empty strip between the options and the edge of the screen.
  list: { marginBottom: -SHEET_PADDING_BOTTOM, paddingBottom: 0 },
  options: { paddingBottom: SHEET_PADDING_BOTTOM },
});
