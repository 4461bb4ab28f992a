import { useQueryClient } from '@korvane/query';
import { sleep, useDebouncedCallback } from '@korvane/utils';
import { useRef, useState } from 'react';
import { getDashboardOverview } from '../store/cached-overview';
import { useReportedUpdate } from './use-dashboard-update';

/** Somebody types; after such a rest the name is saved. */
const REST = 300;

/** The field with the name of a portfolio, which saves itself. */
export const usePortfolioRename = (uuid: string, name: string) => {
  const queryClient = useQueryClient();
  const update = useReportedUpdate();
  const [value, setValue] = useState(name);
  const [updating, setUpdating] = useState(false);
  const newestRef = useRef(name);
  const sentRef = useRef(name);
  const isSavingRef = useRef(false);

  const save = async (text: string) => {
    // What is newer by then follows when this save has ended.
    if (isSavingRef.current) return;
    isSavingRef.current = true;
    sentRef.current = text;
    while (true) {
      const name = sentRef.current;
      const isSaved = await update(uuid, { name });
      if (!isSaved) {
        sentRef.current = getDashboardOverview(queryClient, uuid).name;
        if (newestRef.current === name) {
          newestRef.current = sentRef.current;
          setValue(sentRef.current);
        }
      }
      if (newestRef.current === sentRef.current) break;
      await sleep(REST);
      sentRef.current = newestRef.current;
    }
    isSavingRef.current = false;
    setUpdating(false);
  };
  const saveSoon = useDebouncedCallback(save, REST);

  return {
    value,
    updating,
    onChange(text: string) {
      setValue(text);
      setUpdating(true);
      newestRef.current = text;
      if (text !== sentRef.current) saveSoon(text);
    },
  };
};
