import { useTranslation } from '@korvane/translations';
import { ProfileType } from '../vocabulary';

interface ProfileTypeOption {
  value: ProfileType;
  text: string;
  hint: string;
  recommended?: boolean;
}

/** Who may see a profile: everybody, or followers. */
export const useProfileTypeOptions = (): ProfileTypeOption[] => {
  const { t } = useTranslation('settings');
  return [
    { value: ProfileType.PUBLIC, text: t('public'), hint: t('public_hint'), recommended: true },
    { value: ProfileType.PRIVATE, text: t('private'), hint: t('private_hint') },
  ];
};
