import type { ProfileInformation, useProfileInformationForm } from '@korvane/profile/editing';
import { isEmptyObject } from 'es-toolkit/predicate';
import { useEffect, useEffectEvent } from 'react';
import { findKeptEdit, useKeptEdit } from '../../../hooks/use-kept-edit';

const KEY = 'profile';

type Text = Partial<ProfileInformation>;

type Options = {
  /** Whether the stored profile is known, with which the form starts. */
  isKnown: boolean;
  /** The fields that were changed. */
  typed: Text;
};

/** Keeps typed text as `useKeepUnsaved` describes, and restores it when the screen opens again. */
export const useKeptText = (
  { setFieldValue }: ReturnType<typeof useProfileInformationForm>,
  { isKnown, typed }: Options,
) => {
  const restore = useEffectEvent(() => {
    const kept = Object.entries(findKeptEdit<Text>(KEY) ?? {});
    for (const [name, text] of kept) setFieldValue(name as keyof Text, text);
  });
  useEffect(() => {
    if (isKnown) restore();
  }, [isKnown]);
  useKeptEdit({ key: KEY, isUnsaved: !isEmptyObject(typed), getChanges: () => typed });
};
