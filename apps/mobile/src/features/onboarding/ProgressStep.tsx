import { ProgressBar, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { HeaderTitle } from '../../navigation/headers';

/** The progress in percent at each step. */
const PERCENTS = [6, 33, 66];

/** Shows the step's number and the progress in the header. */
export const ProgressStep = ({ step }: { step: 1 | 2 | 3 }) => (
  <HeaderTitle>
    <View style={styles.row}>
      <Typography.Headline size="small" style={styles.text}>
        {[step, PERCENTS.length].join('/')}
      </Typography.Headline>
      <ProgressBar percent={PERCENTS[step - 1] ?? 0} style={styles.bar} />
    </View>
  </HeaderTitle>
);

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { marginRight: 8 },
  bar: { width: 81 },
});
