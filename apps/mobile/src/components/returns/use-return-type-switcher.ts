import { usePortfolioContext } from '@korvane/portfolio';
import { getRevertReturnType } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { triggerHapticEffect } from '../../store/haptic';
import { RETURN_NAMES } from './return-names';
import { useSetReturnType } from './use-set-return-type';

export const useReturnTypeSwitcher = () => {
  const { t } = useTranslation();
  const { covered, returnType } = usePortfolioContext();
  const setReturnType = useSetReturnType();
  return {
    returnType,
    /** Name of the current type. */
    typeName: t(RETURN_NAMES[returnType]),
    switchType() {
      setReturnType(getRevertReturnType(returnType));
      triggerHapticEffect();
    },
    disabled: covered,
  };
};
