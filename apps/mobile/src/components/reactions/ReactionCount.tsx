/*
 * Shows a number in small secondary type, with a minimum width; the caller's style comes last, so
 * the bar can place it over a corner.
 */
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { StyleProp, TextStyle } from 'react-native';

type Props = { count: number; style?: StyleProp<TextStyle> };

export const ReactionCount = ({ count, style }: Props) => (
  <Typography.Headline
    color="secondary"
    size="small"
    style={[styles.count, style]}
    weight="regular"
  >
    {count}
  </Typography.Headline>
);

const styles = RStyleSheet.create({ count: { marginLeft: 4, minWidth: 6 } });
