import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { formatNumber } from '@korvane/utils';
import { View } from 'react-native';
import { PriceDots } from '../../../components/PriceDots';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';
import { Inset, Place } from '../../../controls/Inset';

/** Shows the value of a position, with a mark beside it when it changes. */
export const PositionValue = ({ currency, value }: { currency: string; value: number }) => {
  const { i18n } = useTranslation();
  return (
    <Inset
      contents={
        <>
          <PriceDots value={value} />
          <Typography.Numeric adjustsFontSizeToFit numberOfLines={1}>
            {formatNumber(value, { currency, locale: i18n.language })}
          </Typography.Numeric>
        </>
      }
    >
      <PortfolioSensitiveInfo height={19} sensitive style={styles.cover}>
        <View style={styles.row}>
          <Place />
        </View>
      </PortfolioSensitiveInfo>
    </Inset>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  cover: { alignSelf: 'flex-end' },
});
