/*
 * Shows two texts that were formatted by the caller, the amount and the units, in one row that
 * wraps when it is too narrow. Both are wrapped as sensitive and are hidden together.
 */
import { NumberedTag, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';
import { TEST_IDS } from '../../../test-ids';

type Props = { amount: string; units: string };

/** Shows the value of the position and its units. */
export const CurrentTotalView = ({ amount, units }: Props) => {
  // `12` becomes `x12`. Empty units stay empty, and the tag is left out instead of showing a lone
  // `x`.
  const count = units && `x${units}`;
  return (
    <PortfolioSensitiveInfo sensitive>
      <View style={styles.row} testID={TEST_IDS.SECURITY_DETAILS.PORTFOLIO_TAB.TOTAL}>
        <Typography.Numeric size="medium">{amount}</Typography.Numeric>
        {count !== '' && <NumberedTag>{count}</NumberedTag>}
      </View>
    </PortfolioSensitiveInfo>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8 },
});
