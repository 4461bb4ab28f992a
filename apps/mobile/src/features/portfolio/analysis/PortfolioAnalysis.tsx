/*
 * Shows the banner from which a user requests a new analysis or returns to the last one. Both ways
 * lead to the same overview screen and differ in what happens to the request beforehand: one
 * starts it, the other forgets it. The overview then shows the progress or the result, so the
 * banner has no loading or error state of its own.
 */
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { useFeatureFlag } from '@korvane/utils';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAuthPermission } from '../../../components/GuestSheet/use-auth-permission';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { SectionAction } from '../Section';
import { AnalysesUsed } from './AnalysesUsed';
import { useCreatePortfolioAnalysis, usePortfolioHasAnalysis } from './use-portfolio-analysis';

const { PORTFOLIO_ANALYSIS } = ROUTE;

type Props = { uuid: string; style?: StyleProp<ViewStyle> };

/** Starts an analysis of the portfolio, and opens the last one. */
export const PortfolioAnalysis = ({ uuid, style }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { hasAnalysis } = usePortfolioHasAnalysis(uuid);
  const isEnabled = useFeatureFlag('portfolio_ai_analysis_enabled');
  const { createAnalysis, forgetRequest } = useCreatePortfolioAnalysis(uuid);

  const showAnalysis = () =>
    navigate(PORTFOLIO_ANALYSIS.stack, { screen: PORTFOLIO_ANALYSIS.OVERVIEW, params: { uuid } });
  // The overview hides a finished analysis as long as its hook reports a request, so an earlier
  // one is dropped before the screen opens.
  const open = useAuthPermission(() => {
    forgetRequest();
    showAnalysis();
  });
  // The request isn't awaited. The overview opens at once and shows the activity indicator, or
  // later the refusal if the limit is reached.
  const create = useAuthPermission(() => {
    createAnalysis();
    showAnalysis();
  });

  // This return has to stay below the hooks, because React needs the same hooks to run in every
  // render, even when the flag changes.
  if (!isEnabled) return null;
  const label = `(${t('portfolio_analysis:banner_header_label')})`;
  return (
    <View style={style}>
      <View style={styles.header}>
        <Typography.Headline headingLevel={2} size="large">
          {t('portfolio_analysis:banner_header')}
          <Typography size="large">{label}</Typography>
        </Typography.Headline>
        {hasAnalysis && (
          <SectionAction onPress={open}>{t('portfolio_analysis:banner_show_more')}</SectionAction>
        )}
      </View>
      <Touchable accessibilityRole="button" onPress={create} style={styles.box}>
        <Typography>{t('portfolio_analysis:banner_subtitle')}</Typography>
      </Touchable>
      <AnalysesUsed />
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 16,
  },
  box: {
    height: 100,
    padding: 16,
    borderWidth: 1,
    borderColor: palette.switcherBorder,
    borderRadius: 8,
  },
}));
