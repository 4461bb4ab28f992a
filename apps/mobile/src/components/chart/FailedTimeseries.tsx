import { useRetryWhenOnline } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, useTheme } from '@korvane/ui-kit';
import { NotFoundOutlined } from '@korvane/ui-kit/icons/NotFoundOutlined';
import { StyleSheet, View } from 'react-native';
import { G, Path, Svg } from 'react-native-svg';
import { SvgContainer } from '../../controls/SvgContainer';
import { ErrorFallback } from '../../navigation/ErrorFallback';

const LINE =
  'M-4 168L14 150L31 161L52 128L70 139L88 112L109 126L131 96L150 118L171 104L192 131L214 109L233 121L255 84L274 99L297 72L318 90L339 61L358 74L380 48V250H-4Z';

/** Shown in place of a chart whose prices could not be loaded. */
export const FailedTimeseries = ({ onRetry }: { onRetry?: () => void }) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  useRetryWhenOnline(() => onRetry?.());
  return (
    <View style={[StyleSheet.absoluteFill, styles.frame]}>
      <Svg
        fill="none"
        height="100%"
        preserveAspectRatio="none"
        stroke={palette.textSecondary}
        style={StyleSheet.absoluteFill}
        viewBox="0 0 375 240"
        width="100%"
      >
        <G opacity="0.10">
          <Path d={LINE} strokeWidth={2} />
          <Path d="M0 142H375" strokeDasharray="2 5" />
        </G>
      </Svg>
      <ErrorFallback
        classes={{ container: styles.message, text: styles.text }}
        svg={
          <SvgContainer color={palette.textSecondary} size={32} strokeWidth={3}>
            <NotFoundOutlined />
          </SvgContainer>
        }
        text={t('not_found:timeseries')}
      />
      {onRetry && (
        <Button onPress={onRetry} type="outlined">
          {t('shared:try_again')}
        </Button>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  message: { flexGrow: 0, flexBasis: 'auto' },
  text: { maxWidth: '65%' },
});
