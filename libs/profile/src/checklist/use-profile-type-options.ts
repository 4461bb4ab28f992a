import { useTranslation } from '@korvane/translations';
import { ProfileType } from '../vocabulary';

interface ProfileTypeOption {
  value: ProfileType;
  text: string;
  hint: string;
  recommended?: boolean;
}

/** The choice between a public profile and one that only followers can see. */
export const useProfileTypeOptions = (): ProfileTypeOption[] => {
  const { t } = useTranslation();
  return [
    {
      value: ProfileType.PUBLIC,
      text: t('settings:public'),
      hint: t('settings:public_hint'),
      recommended: true,
    },
    { value: ProfileType.PRIVATE, text: t('settings:private'), hint: t('settings:private_hint') },
  ];
};
