/*
 * Lays out a pressable row with a round icon area, a title of at most two lines and an optional
 * subtitle. The caller supplies the icon and the handler, so the same row serves both sources and
 * custom assets.
 */
import { createDynamicStyles, Spinner, Touchable, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

export type ListItemViewProps = {
  title: string;
  /**
   * An empty string counts as missing. It is turned into a boolean first, because React Native
   * allows no bare string directly inside a View.
   */
  subtitle?: string;
  iconContent: ReactNode;
  /**
   * Puts a spinner in place of the icon and marks the row as busy for screen readers.
   */
  processing?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  onSelect: () => void;
  testID?: string;
};

/** A row of a list of import sources. */
export const ListItemView = ({
  title,
  subtitle,
  iconContent,
  processing = false,
  style,
  titleStyle,
  onSelect,
  testID,
}: ListItemViewProps) => {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityState={{ busy: processing }}
      onPress={onSelect}
      style={[styles.row, style]}
      testID={testID}
    >
      <View style={styles.icon}>{processing ? <Spinner /> : iconContent}</View>
      <View style={styles.words}>
        <Typography.Headline numberOfLines={2} size="medium" style={titleStyle}>
          {title}
        </Typography.Headline>
        {Boolean(subtitle) && (
          <Typography color="secondary" size="medium">
            {subtitle}
          </Typography>
        )}
      </View>
    </Touchable>
  );
};

/**
 * The icon area keeps its size whatever it holds, so titles stay aligned between rows.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 64 },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: palette.portoflioImportConnectionItemBackground,
  },
  words: { flex: 1 },
}));
