import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { useEffect } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from '../../../components/ActivityIndicator';
import { makeScreen } from '../../../navigation/make-screen';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { Page } from '../../../ui-kit/Page';
import { toMark } from './analysis-texts';
import { usePortfolioAnalysis } from './use-portfolio-analysis';

const { PORTFOLIO_ANALYSIS } = ROUTE;

const POLL_INTERVAL = 500;

/** The marks of an analysis; each leads to its reasons. */
const Overview = ({ uuid }: { uuid: string }) => {
  const styles = useStyles();
  const { data, loading, startPolling, stopPolling } = usePortfolioAnalysis(uuid);
  useEffect(() => {
    if (loading) startPolling(POLL_INTERVAL);
    return stopPolling;
  }, [loading, startPolling, stopPolling]);

  if (loading) {
    return (
      <Page hasPadding style={styles.page}>
        <ActivityIndicator active />
      </Page>
    );
  }
  const { allocation, fees, macro_economic_factors, overview, recommendations, risk } =
    data?.analysis ?? {};
  const open = (screen: DetailScreen) => () =>
    navigate(PORTFOLIO_ANALYSIS.stack, { screen, params: { uuid } });
  const tiles: [title: string, part: Parameters<typeof toMark>[1], screen: DetailScreen][] = [
    ['Diversification', allocation, PORTFOLIO_ANALYSIS.DIVERSIFICATION],
    ['Risk', risk, PORTFOLIO_ANALYSIS.RISKS],
    ['Fees', fees, PORTFOLIO_ANALYSIS.FEES],
    ['Macro Factors', macro_economic_factors, PORTFOLIO_ANALYSIS.MACRO_FACTORS],
  ];
  return (
    <Page hasPadding style={styles.page}>
      <Typography.Headline size="large" style={styles.score}>
        {toMark('Portfolio Score', overview, 100)}
      </Typography.Headline>
      {recommendations && recommendations.length > 0 && (
        <Touchable
          accessibilityRole="button"
          onPress={open(PORTFOLIO_ANALYSIS.RECOMMENDATIONS)}
          style={[styles.box, styles.recommendations]}
        >
          <Typography>{['Recommendations', recommendations.length].join(' ')}</Typography>
        </Touchable>
      )}
      <View style={styles.tiles}>
        {tiles.map(([title, part, screen]) => (
          <Touchable
            accessibilityRole="button"
            activeOpacity={1}
            key={screen}
            onPress={open(screen)}
            style={[styles.box, styles.tile]}
          >
            <Typography align="center">{toMark(title, part)}</Typography>
          </Touchable>
        ))}
      </View>
    </Page>
  );
};

type DetailScreen = Exclude<
  (typeof PORTFOLIO_ANALYSIS)[keyof typeof PORTFOLIO_ANALYSIS],
  'PORTFOLIO_ANALYSIS' | 'PORTFOLIO_ANALYSIS_OVERVIEW'
>;

export const PortfolioAnalysisOverview = makeScreen(Overview);

const useStyles = createDynamicStyles(({ palette }) => ({
  page: { paddingTop: 16 },
  score: { marginBottom: 24 },
  box: {
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.switcherBorder,
    borderRadius: 8,
  },
  recommendations: { height: 50, marginBottom: 50, paddingHorizontal: 16 },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginTop: 'auto',
  },
  tile: { width: '48%', height: 140, marginVertical: 4, paddingHorizontal: 8 },
}));
