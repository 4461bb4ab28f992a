import { Typography, type TypographyProps } from '@korvane/ui-kit';

/** One line, cut where the header ends. */
export const Line = (props: TypographyProps) => (
  <Typography.Headline color="secondary" numberOfLines={1} size="small" {...props} />
);
