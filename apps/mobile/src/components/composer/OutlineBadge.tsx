import { useTheme } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ActivityBadge } from '../activity-badge/ActivityBadge';

type Props = Omit<ComponentProps<typeof ActivityBadge>, 'classes'> & {
  style?: StyleProp<ViewStyle>;
};

/** The kind of a post as a badge within a line of text. */
export const OutlineBadge = ({ style, ...badge }: Props) => {
  const { palette } = useTheme();
  const outline = {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: palette.buttonPrimaryBorder,
    backgroundColor: 'transparent',
  };
  return (
    <ActivityBadge
      textProps={{ size: 'medium' }}
      {...badge}
      classes={{ container: [outline, style] }}
    />
  );
};
