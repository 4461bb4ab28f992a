import type { InstrumentCategoryEnum } from '@korvane/gql';
import { IS_WEB } from '@korvane/platform';
import { type RefObject, useEffect, useState } from 'react';
import { useKeepUnsaved } from '../../../hooks/use-keep-unsaved';
import type { TransactionFormModel } from './model/use-transaction-form';
import type { FormDraft, useFormDraft } from './use-kept-form';

export interface KeptTabs {
  /** By tab, functions that return what has to be kept; undefined if it is stored already. */
  inputs: Map<string, () => FormDraft | undefined>;
  /** To call when a request changes what has to be kept. */
  renew: () => Promise<void>;
}

type Options = Pick<ReturnType<typeof useFormDraft>, 'keep' | 'forget'> & {
  typedTabs: readonly string[];
  /** The selected tab. Its values are kept before those of other tabs. */
  selected: string | undefined;
};

/** Keeps unsaved values as `useKeepUnsaved` describes. */
export const useKeptTabs = ({ typedTabs, selected = '', ...store }: Options): KeptTabs => {
  const [inputs] = useState<KeptTabs['inputs']>(() => new Map());
  const tab = typedTabs.includes(selected) ? selected : typedTabs[0];
  const renew = useKeepUnsaved({
    ...store,
    isUnsaved: tab !== undefined,
    // In a browser, another tab would show the same transaction.
    isKeptInBackground: !IS_WEB,
    read: () => inputs.get(tab ?? '')?.(),
  });
  return { inputs, renew };
};

/** Says what a tab has to keep. */
export const useKeptTab = (
  { inputs }: KeptTabs,
  category: InstrumentCategoryEnum,
  { actions, state: { values } }: TransactionFormModel,
  /** Whether the current values are stored already. */
  isStored: RefObject<boolean>,
) => {
  useEffect(() => {
    inputs.set(category, () => {
      if (isStored.current) return undefined;
      const requests = actions.getRequests();
      // Values that may be stored already keep their date and price.
      return { category, requests, values: requests.length ? { ...values } : actions.getEntered() };
    });
  });
};
