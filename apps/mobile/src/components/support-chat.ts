import { supportChat } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';

/** Ends the conversation with the support on this device. */
export const intercomLogout = async () => supportChat?.logOut();

/** Opens the conversation with the support. Without a function there is none, and no way to it. */
export const useIntercomOpen = (): (() => void) | undefined => {
  const { i18n } = useTranslation();
  return supportChat && (() => intercomOpen(i18n.language));
};

const intercomOpen = (language: string) =>
  supportChat?.open(language).catch((error) => {
    Toast.error();
    Logger.error(error);
  });
