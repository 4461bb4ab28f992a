/*
 * Draws the detail screen of every topic of an analysis. The topic picks a builder from DETAILS,
 * which turns the loaded analysis into a title, an optional score and groups of reasons. A reason
 * with a ratio becomes a bar, and any other becomes a Line. Amounts from both kinds pass through
 * CoverWrapper with the same flag.
 */
import { useCoveredPortfolio } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { CommonRatio } from '../../../components/ratio/CommonRatio';
import { CoverWrapper } from '../../../components/SensitiveInfo';
import { Page } from '../../../controls/Page';
import { makeScreen } from '../../../navigation/make-screen';
import { DETAILS, type Reason } from './analysis-texts';
import { Mark } from './Mark';
import { usePortfolioAnalysis } from './use-portfolio-analysis';

/**
 * `uuid` comes from the navigation call, while `topic` comes from the initial params that the
 * stack sets for each screen.
 */
type Props = { uuid: string; topic: keyof typeof DETAILS };

/** Explains one score of the analysis. The overview has loaded the data already. */
export const AnalysisDetails = makeScreen(function AnalysisDetails({ uuid, topic }: Props) {
  const { t, i18n } = useTranslation();
  const { data } = usePortfolioAnalysis(uuid);
  // Only amounts are covered. Ratios, figures and texts stay readable, so a builder must not put
  // an amount of money into those.
  const { covered } = useCoveredPortfolio(uuid);
  const language = { t, locale: i18n.language };
  // Without data the builders get an empty object, and they return no score and no reasons, which
  // leaves the page empty.
  const { title, score, groups } = DETAILS[topic](data?.analysis ?? {}, language);
  // Only an undefined score hides the mark, so a score of 0 is still drawn. Likewise a ratio of 0
  // still gets a bar. Bars use their title as key, so titles must be unique within a group;
  // `toShares` ensures this by merging equal names.
  return (
    <Page hasPadding style={styles.page} type={Page.TYPES.SCROLL}>
      <View style={styles.groups}>
        {score !== undefined && <Mark score={score} size="hero" title={t(title)} />}
        {groups
          .filter(({ reasons }) => reasons.length > 0)
          .map((group) => (
            <View key={group.title ?? ''} style={styles.group}>
              {group.title && (
                <Typography.Headline headingLevel={2} size="large">
                  {t(group.title)}
                </Typography.Headline>
              )}
              {group.reasons.map((reason, index) =>
                reason.ratio === undefined ? (
                  // biome-ignore lint/suspicious/noArrayIndexKey: lines may be equal.
                  <Line key={index} {...reason} covered={covered} />
                ) : (
                  <CommonRatio
                    key={reason.title}
                    name={reason.title}
                    ratio={reason.ratio}
                    style={styles.share}
                  >
                    <View style={styles.amount}>
                      <CoverWrapper covered={covered}>
                        <Typography.Numeric size="small">{reason.amount}</Typography.Numeric>
                      </CoverWrapper>
                    </View>
                  </CommonRatio>
                ),
              )}
            </View>
          ))}
      </View>
    </Page>
  );
});

/**
 * With a text, the bold title stands above it. Otherwise the title shares a row with the figure or
 * amount.
 */
const Line = ({ title, amount, covered, figure, text }: Reason & { covered: boolean }) => (
  <View style={text ? styles.text : styles.line}>
    <Typography size="medium" style={styles.title} weight={text ? 'bold' : undefined}>
      {title}
    </Typography>
    {text && <Typography size="medium">{text}</Typography>}
    {figure && <Typography.Numeric size="medium">{figure}</Typography.Numeric>}
    {amount && (
      <CoverWrapper covered={covered}>
        <Typography.Numeric size="medium">{amount}</Typography.Numeric>
      </CoverWrapper>
    )}
  </View>
);

/**
 * In a row, `title` takes the free width and shrinks if it is long, which keeps the figure or
 * amount at the right edge.
 */
const styles = RStyleSheet.create({
  page: { paddingTop: 16 },
  groups: { gap: 32 },
  group: { gap: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { gap: 4 },
  title: { flexShrink: 1, flexGrow: 1 },
  share: { marginBottom: 0 },
  // Gives all bars the same width for amounts of usual length, so that they can be compared.
  amount: { alignItems: 'flex-end', minWidth: 96, marginLeft: 8 },
});
