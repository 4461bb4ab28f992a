/*
 * Draws the frame of a tile, which is 150 high, at least 150 wide and grows with its column.
 */
import { createDynamicStyles, Touchable } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';

type Props = ComponentProps<typeof Touchable> & {
  /** Shows only a border and no background. */
  outlined?: boolean;
};

/**
 * The order lets callers override the defaults: their props follow the role, and their style comes
 * last.
 */
export const Tile = ({ outlined = false, style, ...props }: Props) => {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityRole="button"
      {...props}
      style={[styles.tile, !outlined && styles.filled, style]}
    />
  );
};

/**
 * Border and background have the same colour, so filled and outlined tiles have equal sizes.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  tile: {
    flex: 1,
    minWidth: 150,
    height: 150,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 2,
    borderColor: palette.portoflioImportConnectionItemBackground,
  },
  filled: { backgroundColor: palette.portoflioImportConnectionItemBackground },
}));
