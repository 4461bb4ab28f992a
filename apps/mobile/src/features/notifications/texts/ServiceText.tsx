import { Typography } from '@korvane/ui-kit';
import type { ItemProps } from '../notification-item';

/** A message from Korvane itself. */
export const ServiceText = ({ item: { data } }: ItemProps) => {
  const { headline, subhead = '', textlink } = data ?? {};
  const text = `${subhead}\u00a0`;
  return (
    <>
      <Typography size="medium" weight="bold">
        {headline}
      </Typography>
      <Typography size="medium">
        {text}
        <Typography size="medium" weight="bold">
          {textlink}
        </Typography>
      </Typography>
    </>
  );
};
