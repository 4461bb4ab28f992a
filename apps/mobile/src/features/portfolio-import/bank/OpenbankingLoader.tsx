import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { applyAlpha } from '@korvane/ui-kit/constants';
import { StyleSheet, View } from 'react-native';
import { Loader } from '../../../controls/Loader';

/** Covers the bank's page after its last step. */
export const OpenbankingLoader = ({ title }: { title?: string }) => {
  const { palette } = useTheme();
  const backgroundColor = applyAlpha(palette.backgroundBody, 0.8);
  return (
    <View style={[StyleSheet.absoluteFill, styles.loader, { backgroundColor }]}>
      {Boolean(title) && (
        <Typography.Headline align="center" size="large">
          {title}
        </Typography.Headline>
      )}
      <Loader borderWidth={2} />
    </View>
  );
};

const styles = RStyleSheet.create({
  loader: { alignItems: 'center', justifyContent: 'center', gap: 16 },
});
