import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { InfoHelper } from '../../../components/InfoHelper';

type Props = {
  title: string;
  titleProps?: Omit<ComponentProps<typeof Typography>, 'children'>;
  /** Explains the title. */
  helper?: string;
  /** The figures on the right. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A title and its figures in one row. */
export const BaseRow = ({ title, titleProps, helper, children, style, testID }: Props) => {
  const { palette } = useTheme();
  return (
    <View style={[styles.row, style]} testID={testID}>
      <View style={styles.title}>
        <Typography numberOfLines={1} {...titleProps} style={[styles.text, titleProps?.style]}>
          {title}
        </Typography>
        {helper && (
          <InfoHelper iconColor={palette.textSecondary} title={title}>
            {helper}
          </InfoHelper>
        )}
      </View>
      {children}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, minWidth: 0 },
  text: { flexShrink: 1, minWidth: 0 },
});
