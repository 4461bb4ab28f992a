/*
 * Draws the title of a tab on one line, where a colour in `style` wins over `color` because it
 * comes later.
 */
import { Typography } from '@korvane/ui-kit';
import type { StyleProp, TextStyle } from 'react-native';
import type { TabLabelProps, TabRoute } from './tabs';

type Props = TabLabelProps<TabRoute> & { style?: StyleProp<TextStyle> };

export const Label = ({ route, color, style }: Props) => (
  <Typography.Headline numberOfLines={1} size="medium" style={[color && { color }, style]}>
    {route.title}
  </Typography.Headline>
);
