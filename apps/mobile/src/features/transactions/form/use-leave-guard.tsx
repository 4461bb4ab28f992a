import { useTranslation } from '@korvane/translations';
import { useConfirmation } from '@korvane/utils';
import { useState } from 'react';
import { useNavigation } from '../../../navigation/use-navigation';
import { usePreventGoBack } from '../../../navigation/use-prevent-go-back';

/**
 * Prevents leaving the form while a transaction is being saved or deleted, and asks before unsaved
 * input is discarded. Returns the question to render, and a function that sets whether a tab has
 * unsaved input.
 */
export const useLeaveGuard = (isBusy: boolean) => {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const [typedTabs, setTypedTabs] = useState<readonly string[]>([]);
  const [question, ask] = useConfirmation({
    accept: () => goBack(),
    acceptButtonText: t('shared:discard'),
    title: t('shared:discard_title'),
  });
  usePreventGoBack({
    onGoBack() {
      if (!isBusy) ask();
    },
    skip: !isBusy && typedTabs.length === 0,
  });

  const setTyped = (tab: string, isTyped: boolean) =>
    setTypedTabs((known) => {
      if (known.includes(tab) === isTyped) return known;
      return isTyped ? [...known, tab] : known.filter((other) => other !== tab);
    });
  return [question, setTyped] as const;
};
