import { useLocaleDateDiff } from '@korvane/activities';
import { Typography } from '@korvane/ui-kit';

/** The age of a notification at the end of its text. */
export const TimeAgo = ({ created }: { created: string | undefined }) => {
  const age = `\u00a0 ${useLocaleDateDiff(created ?? '').toLowerCase()}`;
  if (!created) return null;
  return (
    <Typography color="secondary" size="medium">
      {age}
    </Typography>
  );
};
