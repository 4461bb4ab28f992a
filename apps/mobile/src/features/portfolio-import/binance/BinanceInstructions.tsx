import { openUrl } from '@korvane/platform';
import { BINANCE_HOST } from '@korvane/translations';
import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Bold } from '../../../controls/Bold';
import { VirtualizedScrollView } from '../../../controls/VirtualizedScrollView';

const STEPS = [1, 2, 3, 4, 5, 6] as const;

/** Explains how to create an API key with read access only. */
export const BinanceInstructions = () => {
  const styles = useStyles();
  return (
    <VirtualizedScrollView>
      <View style={styles.list}>
        {STEPS.map((step) => (
          <View key={step} style={styles.step}>
            <View style={styles.badge}>
              <Typography.Headline size="large">{step}</Typography.Headline>
            </View>
            <Bold
              boldProps={{
                onPress: () => openUrl(`https://${BINANCE_HOST}`),
                role: 'link',
                size: 'medium',
                underline: true,
              }}
              i18nKey={`portfolio_import:binance_instruction_${step}`}
              parentProps={{ size: 'medium', style: styles.text }}
            />
          </View>
        ))}
      </View>
    </VirtualizedScrollView>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  list: { gap: 30 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: palette.portfolioImportFeatureBackgroundHover,
  },
  text: { flex: 1 },
}));
