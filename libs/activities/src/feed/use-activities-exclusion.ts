import { useQueryClient } from '@korvane/query';
import { useState } from 'react';
import { CREATE_ACTIVITY_EXCLUSION } from '../documents/feed';
import { ActivityFilterType } from '../vocabulary/activity-filters';
import { isActivityAnAdCampaign } from '../vocabulary/activity-kind';

const SEND_EVERY_MS = 1000;

interface Seen {
  code: string;
  activity_type: string;
}

/** Tells the API which trending posts were seen, so that they make room for others. */
export const useActivitiesExclusion = ({ enabled = true } = {}) => {
  const client = useQueryClient();
  const [excludedCount, setExcludedCount] = useState(0);
  const [add] = useState(() =>
    collectCodes({
      send: (activities) =>
        client.mutate(CREATE_ACTIVITY_EXCLUSION, {
          variables: { payload: { activities, exclusion_type: ActivityFilterType.TRENDING } },
        }),
      onSent: setExcludedCount,
    }),
  );

  const exclude = (activities: readonly Seen[]) => {
    if (!enabled) return;
    add(activities.filter((one) => !isActivityAnAdCampaign(one)).map(({ code }) => code));
  };
  return { exclude, excludedCount };
};

interface Collection {
  send: (codes: string[]) => Promise<unknown>;
  /** Hears how many the API knows of by now. */
  onSent: (count: number) => void;
}

/** Gives a function that takes codes: what has come together in a second goes out as one request. */
const collectCodes = ({ send, onSent }: Collection) => {
  const sent = new Set<string>();
  const pending = new Set<string>();
  let isWaiting = false;

  const sendSoon = () => {
    if (isWaiting) return;
    isWaiting = true;
    setTimeout(async () => {
      const codes = [...pending];
      const isDone = await send(codes).then(
        () => true,
        // They go out again with the next ones.
        () => false,
      );
      isWaiting = false;
      if (!isDone) return;
      for (const code of codes) {
        pending.delete(code);
        sent.add(code);
      }
      onSent(sent.size);
      if (pending.size > 0) sendSoon();
    }, SEND_EVERY_MS);
  };

  return (codes: readonly string[]) => {
    const added = codes.filter((code) => !sent.has(code) && !pending.has(code));
    for (const code of added) pending.add(code);
    if (added.length > 0) sendSoon();
  };
};
