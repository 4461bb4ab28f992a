import { CustomActivityType } from '@korvane/gql';
import { useDashboards } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Page } from '../../../../controls/Page';
import { useDashboardTitle } from '../../../../hooks/use-dashboard-title';
import { HeaderTextButton } from '../../../../navigation/HeaderTextButton';
import { HeaderRight } from '../../../../navigation/headers';
import { makeScreen } from '../../../../navigation/make-screen';
import { TEST_IDS } from '../../../../test-ids';
import { usePostCreationContext } from '../../post-creation-context';
import { DashboardCoveredType } from '../../post-form';
import { useSelectPostType } from '../use-select-post-type';
import { DashboardCovered } from './DashboardCovered';
import { PortfolioListItem } from './PortfolioListItem';

/** Selects the portfolio on which the author wants opinions, and whether others see its amounts. */
export const PortfolioScreen = makeScreen(function Portfolio() {
  const { t } = useTranslation();
  const { post } = usePostCreationContext();
  const { select } = useSelectPostType();
  const [dashboards] = useDashboards();
  const getTitle = useDashboardTitle();
  const [selected, setSelected] = useState<{ uuid: string; name: string } | undefined>(
    post.dashboard,
  );
  const [coveredType, setCoveredType] = useState<DashboardCoveredType>(
    post.dashboard?.covered === false
      ? DashboardCoveredType.ABSOLUTE
      : DashboardCoveredType.RELATIVE,
  );

  const finish = () => {
    if (!selected) return;
    const { uuid, name } = selected;
    const covered = coveredType === DashboardCoveredType.RELATIVE;
    const value = { uuid, name, covered, link: '' };
    select({ type: CustomActivityType.PORTFOLIO_FEEDBACK, value });
  };

  return (
    <Page hasPadding>
      <HeaderRight>
        {selected && (
          <HeaderTextButton
            onPress={finish}
            testID={TEST_IDS.POST_CREATION.PORTFOLIO_SELECT_BUTTON}
          >
            <Typography color="link" size="medium" weight="bold">
              {t('shared:done')}
            </Typography>
          </HeaderTextButton>
        )}
      </HeaderRight>
      <ScrollView
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        style={styles.scroller}
      >
        <Typography.Headline headingLevel={2} size="medium" style={styles.heading}>
          {t('activities:displayed_value')}
        </Typography.Headline>
        <DashboardCovered coveredType={coveredType} setCoveredType={setCoveredType} />
        <Typography.Headline headingLevel={2} size="medium" style={styles.heading}>
          {t('dashboard:your_portfolios')}
        </Typography.Headline>
        <View style={styles.list}>
          {dashboards.map(({ uuid, name }) => {
            const isSelected = uuid === selected?.uuid;
            return (
              <PortfolioListItem
                key={uuid}
                onPress={() => setSelected(isSelected ? undefined : { uuid, name })}
                selected={isSelected}
                testID={name}
                text={getTitle({ uuid, name })}
              />
            );
          })}
        </View>
      </ScrollView>
    </Page>
  );
});

const styles = RStyleSheet.create({
  // As wide as the screen, so that it doesn't cut off the outline of a focused card.
  scroller: { marginHorizontal: -16 },
  content: { paddingHorizontal: 16, paddingBottom: 4 },
  heading: { marginTop: 16, marginBottom: 12 },
  list: { gap: 8 },
});
