import { useLocaleDateDiff } from '@korvane/activities';
import { Typography } from '@korvane/ui-kit';

/** Ends a sentence with its age. */
export const TimeAgo = ({ created }: { created: string | undefined }) => {
  const age = `\u00a0 ${useLocaleDateDiff(created ?? '').toLowerCase()}`;
  if (!created) return null;
  return (
    <Typography color="secondary" size="medium">
      {age}
    </Typography>
  );
};
