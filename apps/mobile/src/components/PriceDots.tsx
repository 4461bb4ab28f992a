import { useTranslation } from '@korvane/translations';
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { MovingView } from '../ui-kit/MovingView';

/** How long a dot stays lit after the last change. */
const REST = 1000;

type Props = {
  value: number;
  /** Nobody tells when the price moves: it stays lit in grey. */
  isOld?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Lights up whenever a live price moves, in the colour of its direction. */
export const PriceDots = ({ value, isOld = false, style }: Props) => {
  const { palette } = useTheme();
  const { t } = useTranslation();
  const [{ latest, previous, isLit }, setState] = useState({
    latest: value,
    previous: value,
    isLit: false,
  });
  // A price that becomes known has not moved.
  if (value !== latest) setState({ latest: value, previous: latest, isLit: latest !== 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change begins the time anew.
  useEffect(() => {
    if (!isLit) return;
    const timer = setTimeout(() => setState((state) => ({ ...state, isLit: false })), REST);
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
