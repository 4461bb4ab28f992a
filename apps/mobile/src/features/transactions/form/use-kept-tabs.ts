import type { InstrumentCategoryEnum } from '@korvane/gql';
import { IS_WEB } from '@korvane/platform';
import { type RefObject, useEffect, useState } from 'react';
import { useKeepUnsaved } from '../../../hooks/use-keep-unsaved';
import type { TransactionFormModel } from './model/use-transaction-form';
import type { FormDraft, useFormDraft } from './use-kept-form';

export interface KeptTabs {
  /** By tab, functions that return what has to be kept, if anything. */
  inputs: Map<string, () => FormDraft | undefined>;
  /** To call when a request changes what has to be kept. */
  renew: () => Promise<void>;
}

type Options = Pick<ReturnType<typeof useFormDraft>, 'keep' | 'forget'> & {
  /** The selected tab. Its values are kept before those of other tabs. */
  selected: string | undefined;
};

/** Keeps unsaved values as `useKeepUnsaved` describes. */
export const useKeptTabs = ({ selected = '', ...store }: Options): KeptTabs => {
  const [inputs] = useState<KeptTabs['inputs']>(() => new Map());
  const renew = useKeepUnsaved({
    ...store,
    // `read` finds out whether anything is.
    isUnsaved: true,
    // In a browser, another tab would show the same transaction.
    isKeptInBackground: !IS_WEB,
    read() {
      for (const tab of [selected, ...inputs.keys()]) {
        const input = inputs.get(tab)?.();
        if (input) return input;
      }
      return undefined;
    },
  });
  return { inputs, renew };
};

/** Says what a tab has to keep. */
export const useKeptTab = (
  { inputs }: KeptTabs,
  category: InstrumentCategoryEnum,
  { actions, state: { isChanged, values } }: TransactionFormModel,
  /** Whether the current values are stored already. */
  isStored: RefObject<boolean>,
) => {
  useEffect(() => {
    inputs.set(category, () => {
      if (!isChanged || isStored.current) return undefined;
      const requests = actions.getRequests();
      const isRequested = requests.length > 0 && actions.isRequested();
      // Values that may be stored already keep their date and price.
      const entered = requests.length > 0 ? { ...values } : actions.getEntered();
      return { category, requests, isRequested, values: entered };
    });
  });
};
