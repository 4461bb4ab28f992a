import { useCoveredPortfolio } from '@korvane/portfolio';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { makeScreen } from '../../../navigation/make-screen';
import { Page } from '../../../ui-kit/Page';
import { DETAILS } from './analysis-texts';
import { usePortfolioAnalysis } from './use-portfolio-analysis';

type Props = { uuid: string; topic: keyof typeof DETAILS };

/** The reasons for one mark. What it reads was loaded by the overview. */
export const AnalysisDetails = makeScreen(function AnalysisDetails({ uuid, topic }: Props) {
  const { data } = usePortfolioAnalysis(uuid);
  const { covered } = useCoveredPortfolio(uuid);
  return (
    <Page hasPadding style={styles.page} type={Page.TYPES.SCROLL}>
      {DETAILS[topic](data?.analysis ?? {}, covered).map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines stay in their places, and may be alike.
        <Typography key={index} style={styles.line}>
          {line}
        </Typography>
      ))}
    </Page>
  );
});

const styles = RStyleSheet.create({ page: { paddingTop: 16 }, line: { marginBottom: 12 } });
