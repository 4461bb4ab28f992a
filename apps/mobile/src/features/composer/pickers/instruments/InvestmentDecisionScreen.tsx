import { CustomActivityType } from '@korvane/gql';
import { SearchSection } from '@korvane/search';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography, useListRow } from '@korvane/ui-kit';
import { FlatList, Keyboard, View } from 'react-native';
import { OutlineBadge } from '../../../../components/composer/OutlineBadge';
import { GlobalSearch } from '../../../../components/search/GlobalSearch';
import { Page } from '../../../../controls/Page';
import { makeScreen } from '../../../../navigation/make-screen';
import { TEST_IDS } from '../../../../test-ids';
import { usePostCreationContext } from '../../post-creation-context';
import { SecurityBadge } from '../../SecurityBadge';
import { useSelectPostType } from '../use-select-post-type';
import { RecommendationItem } from './RecommendationItem';
import { MAX_SECURITIES, useHandleSearchSelect } from './use-handle-search-select';
import { useRecommendations } from './use-recommendations';

const IDS = TEST_IDS.POST_CREATION.SECURITY_SEARCH;
const TYPE = CustomActivityType.INVESTMENT_DECISION;
const SECTIONS = [SearchSection.INSTRUMENTS];

/** Selects the instruments that the author asks other members to choose from. */
export const InvestmentDecisionScreen = makeScreen(function InvestmentDecision() {
  const { t } = useTranslation();
  const { post } = usePostCreationContext();
  const { select } = useSelectPostType();
  const recommendations = useRecommendations();
  const Row = useListRow();
  const { instruments, handleSelectSearch, removeSecurity } = useHandleSearchSelect(
    post.securities,
  );
  const isSelected = (wanted: string) => instruments.some(({ symbol }) => symbol === wanted);

  return (
    <Page>
      <GlobalSearch
        componentProps={{ onPress: handleSelectSearch }}
        hideResults
        placeholder={t('shared:search')}
        SectionHeader={null}
        sections={SECTIONS}
        testID={IDS.INPUT}
        TitleComponent={Title}
        topCategories={[]}
      >
        <View style={styles.content}>
          {instruments.length > 0 && (
            <View style={styles.selection}>
              <Typography.Headline color="secondary" headingLevel={2} size="small">
                {t('activities:your_selection')}
              </Typography.Headline>
              {instruments.length === MAX_SECURITIES && (
                <Typography.Headline aria-live="polite" color="error" size="small">
                  {t('activities:select_up_to', { count: MAX_SECURITIES })}
                </Typography.Headline>
              )}
              <View style={styles.pills}>
                {instruments.map((instrument) => (
                  <SecurityBadge
                    {...instrument}
                    disableNavigate
                    key={instrument.symbol}
                    onClose={removeSecurity}
                    testID={`${IDS.SELECTED_ITEM}_${instrument.symbol}`}
                  />
                ))}
              </View>
            </View>
          )}
          <Typography.Headline color="secondary" headingLevel={2} size="small">
            {t('activities:recommendations')}
          </Typography.Headline>
          <FlatList
            CellRendererComponent={Row}
            contentContainerStyle={styles.rows}
            data={recommendations}
            keyboardShouldPersistTaps="handled"
            keyExtractor={({ symbol }) => symbol}
            onScrollBeginDrag={Keyboard.dismiss}
            renderItem={({ item }) => (
              <RecommendationItem
                instrument={item}
                onPress={handleSelectSearch}
                onRemove={removeSecurity}
                selected={isSelected(item.symbol)}
              />
            )}
            showsVerticalScrollIndicator={false}
            style={styles.list}
          />
          <Button
            block
            disabled={instruments.length === 0}
            onPress={() => select({ type: TYPE, value: instruments })}
            size="large"
            testID={IDS.ACCEPT_CTA}
          >
            {t('shared:continue')}
          </Button>
        </View>
      </GlobalSearch>
    </Page>
  );
});

const Title = () => {
  const { t } = useTranslation();
  return (
    <View style={styles.title}>
      <Typography weight="bold">{t('activities:opinion_1')}</Typography>
      <OutlineBadge type={TYPE} />
      <Typography weight="bold">{t('activities:opinion_2')}</Typography>
    </View>
  );
};

const styles = RStyleSheet.create({
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  content: { flex: 1, gap: 12, paddingHorizontal: 16 },
  selection: { gap: 8 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  // The list is as wide as the screen, so that it doesn't cut off the outline of a focused row.
  list: { flex: 1, marginHorizontal: -16, marginTop: -4 },
  rows: { paddingHorizontal: 16, paddingVertical: 4 },
});
