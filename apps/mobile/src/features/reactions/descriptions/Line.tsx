import { Typography, type TypographyProps } from '@korvane/ui-kit';

/** A single line. Longer text is cut off. */
export const Line = (props: TypographyProps) => (
  <Typography.Headline color="secondary" numberOfLines={1} size="small" {...props} />
);
