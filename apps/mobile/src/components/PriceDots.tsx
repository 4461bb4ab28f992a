import { useTranslation } from '@korvane/translations';
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { MovingView } from '../controls/MovingView';

/** How long a dot stays visible after the last change. */
const LIT_MS = 1000;

type Props = {
  value: number;
  /** Whether the price may be outdated. The dot is then grey and always visible. */
  isOld?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A dot that lights up when a live price changes, in the colour of a gain or a loss. */
export const PriceDots = ({ value, isOld = false, style }: Props) => {
  const { palette } = useTheme();
  const { t } = useTranslation();
  const [{ latest, previous, isLit }, setState] = useState({
    latest: value,
    previous: value,
    isLit: false,
  });
  // The first known price isn't a change.
  if (value !== latest) setState({ latest: value, previous: latest, isLit: latest !== 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change restarts the timer.
  useEffect(() => {
    if (!isLit) return;
    const timer = setTimeout(() => setState((state) => ({ ...state, isLit: false })), LIT_MS);
    return () => clearTimeout(timer);
  }, [latest, isLit]);

  const moved = previous > latest ? palette.negativePerformance : palette.positivePerformance;
  return (
    <MovingView
      aria-label={isOld ? t('errors:offline') : undefined}
      role={isOld ? 'img' : undefined}
      style={[
        styles.dot,
        GLOW,
        {
          backgroundColor: isOld ? palette.textSecondary : moved,
          opacity: isLit || isOld ? 1 : 0,
        },
        style,
      ]}
    />
  );
};

const GLOW = { transitionProperty: 'opacity', transitionDuration: 500 } as const;

const styles = RStyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 100 } });
