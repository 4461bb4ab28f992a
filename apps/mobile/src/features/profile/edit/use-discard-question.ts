import { useTranslation } from '@korvane/translations';
import { useConfirmation } from '@korvane/utils';
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '../../../navigation/use-navigation';
import { usePreventGoBack } from '../../../navigation/use-prevent-go-back';

/** Asks before the user leaves the screen with unsaved input. Returns the question to render. */
export const useDiscardQuestion = (isUnsaved: boolean) => {
  const { t } = useTranslation();
  const { getParent, goBack, isFocused } = useNavigation();
  const [question, ask] = useConfirmation({
    accept: () => goBack(),
    acceptButtonText: t('shared:discard'),
    title: t('shared:discard_title'),
  });
  usePreventGoBack({ onGoBack: ask, skip: !isUnsaved });
  // A press on the open tab returns to its first screen, also without the question.
  const stay = useEffectEvent((event: { preventDefault: () => void }) => {
    if (!isUnsaved || !isFocused()) return;
    event.preventDefault();
    ask();
  });
  useEffect(
    () =>
      getParent<BottomTabNavigationProp<ParamListBase>>()?.addListener('tabPress', (event) =>
        stay(event),
      ),
    [getParent],
  );
  return question;
};
