import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  title: ReactNode;
  /** Shown at the end of the title's line. */
  actions?: ReactNode;
  marginBottom?: 'default' | 'none';
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

/** A section of a tab with a title. */
export const Section = ({
  title,
  actions,
  marginBottom = 'default',
  style,
  headerStyle,
  testID,
  children,
}: Props) => (
  <View style={[marginBottom === 'default' && styles.section, style]} testID={testID}>
    <View style={[styles.header, headerStyle]}>
      {typeof title === 'string' ? (
        <Typography.Headline headingLevel={2} size="large">
          {title}
        </Typography.Headline>
      ) : (
        title
      )}
      {actions}
    </View>
    {children}
  </View>
);

const styles = RStyleSheet.create({
  section: { marginBottom: 24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 16,
  },
});
