/*
 * Stacks a headline, a secondary text and optional children in a centred column. A text that is
 * undefined or empty is left out together with its gap, so callers can pass a subtitle alone, as
 * TabNotice does.
 */
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = { title?: string; subtitle?: string; children?: ReactNode };

/** Explains in place of a list why there is none. */
export const ProfileTabNoData = ({ title, subtitle, children }: Props) => (
  <View style={styles.block}>
    {Boolean(title) && (
      <Typography.Headline align="center" size="medium">
        {title}
      </Typography.Headline>
    )}
    {Boolean(subtitle) && (
      <Typography align="center" color="secondary" size="medium">
        {subtitle}
      </Typography>
    )}
    {children}
  </View>
);

const styles = RStyleSheet.create({
  block: { alignItems: 'center', gap: 8, marginTop: 32, paddingHorizontal: 32 },
});
