import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { type ActivityIndicatorProps, ActivityIndicator as Spinner } from 'react-native';

type Props = ActivityIndicatorProps & { active?: boolean };

/** A spinner that is invisible while inactive, but still takes up its space. */
export const ActivityIndicator = ({ active = false, size = 24, style, ...props }: Props) => {
  const { palette } = useTheme();
  return (
    <Spinner
      animating={active}
      aria-hidden={!active}
      color={palette.textPrimary}
      size={size}
      {...props}
      style={[styles.spinner, style]}
    />
  );
};

const styles = RStyleSheet.create({ spinner: { height: 40, marginBottom: 20 } });
