import {
  getPartiallySoldPercent,
  getSoldPositionDaysHold,
  type Position,
} from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { useCurrency } from '../../../store/selectors/settings';
import { BasePosition } from '../positions/BasePosition';

/** A sold position, with its return and the holding period or the sold percentage. */
export const SoldPosition = ({ position }: { position: Position }) => {
  const { t, i18n } = useTranslation();
  const { closed, current_value: _, realizedGains, realizedGainsRelative, ...rest } = position;
  return (
    <BasePosition
      {...rest}
      currency={useCurrency()}
      returns={{ absolute: realizedGains, relative: realizedGainsRelative }}
      ticker=""
    >
      <View style={styles.middle}>
        {closed ? (
          <Typography.Headline size="small">
            {getSoldPositionDaysHold(position, t)}
          </Typography.Headline>
        ) : (
          <Typography.Numeric size="small">
            {getPartiallySoldPercent(position, i18n.language)}
          </Typography.Numeric>
        )}
      </View>
    </BasePosition>
  );
};

const styles = RStyleSheet.create({ middle: { width: 76 } });
