import { useQueryClient } from '@korvane/query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getDashboardOverview } from '../store/cached-overview';
import { useReportedUpdate } from './use-dashboard-update';
import { useSaveSoon } from './use-save-soon';

const SAVE_DELAY_MS = 300;

/**
 * The state of the field for a portfolio's name. Changes are saved automatically. Instead of a blank
 * name, the former one is saved, and returns to the field when that is left.
 */
export const usePortfolioRename = (uuid: string, name: string) => {
  const queryClient = useQueryClient();
  const update = useReportedUpdate();
  const [value, setValue] = useState(name);
  const [updating, setUpdating] = useState(false);
  const newestRef = useRef(name);
  const sentRef = useRef(name);
  /** The name when the field got the focus. */
  const formerRef = useRef(name);

  const send = async (text: string) => {
    sentRef.current = text;
    const isSaved = await update(uuid, { name: text });
    // A newer name was sent meanwhile.
    if (sentRef.current !== text || isSaved) return;
    sentRef.current = getDashboardOverview(queryClient, uuid).name;
    if (newestRef.current === text) {
      newestRef.current = sentRef.current;
      setValue(sentRef.current);
    }
  };
  const saveSoon = useSaveSoon(async (text: string) => {
    if (text !== sentRef.current) await send(text);
    if (newestRef.current === sentRef.current) setUpdating(false);
  }, SAVE_DELAY_MS);

  const onChange = (text: string) => {
    setValue(text);
    setUpdating(true);
    newestRef.current = text.trim() ? text : formerRef.current;
    saveSoon(newestRef.current);
  };

  // Another device has renamed the portfolio.
  const follow = useEffectEvent(() => {
    if (updating || newestRef.current !== sentRef.current) return;
    // The server may remove a space at the end, after which the user is about to go on.
    if (name === value.trim()) return;
    for (const ref of [newestRef, sentRef, formerRef]) ref.current = name;
    setValue(name);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the name changes.
  useEffect(() => follow(), [name]);

  return {
    value,
    updating,
    onChange,
    onFocus() {
      formerRef.current = value;
    },
    onBlur() {
      if (!value.trim()) setValue(formerRef.current);
    },
  };
};
