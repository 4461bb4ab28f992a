/*
 * Shows a profile's full name as a headline on a single line, or an empty headline while there is
 * no profile.
 */
import { getFullName, type Named } from '@korvane/profile';
import { RStyleSheet, Typography, type TypographyProps } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  profile?: Named | null;
  size?: TypographyProps['size'];
  nameProps?: TypographyProps;
  style?: StyleProp<ViewStyle>;
};

/**
 * The name props are spread after the defaults, so they can replace the size and the number of
 * lines, whereas their style is merged with the default.
 */
export const ProfileFullName = ({ nameProps, profile, size = 'small', style }: Props) => (
  <View style={[styles.row, style]}>
    <Typography.Headline
      numberOfLines={1}
      size={size}
      {...nameProps}
      style={[styles.name, nameProps?.style]}
    >
      {profile ? getFullName(profile) : ''}
    </Typography.Headline>
  </View>
);

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  name: { flexShrink: 1 },
});
