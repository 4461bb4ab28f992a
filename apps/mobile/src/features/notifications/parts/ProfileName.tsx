import { Typography } from '@korvane/ui-kit';

/** A name at the start of a sentence. */
export const ProfileName = ({ name }: { name?: string | null }) => {
  const text = `${name}\u00a0`;
  return name ? (
    <Typography size="medium" weight="bold">
      {text}
    </Typography>
  ) : null;
};
