import { supportChat } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';

/** Ends the support chat on this device. */
export const intercomLogout = async () => supportChat?.logOut();

/** Returns a function that opens the support chat, or undefined if there is no chat. */
export const useIntercomOpen = (): (() => void) | undefined => {
  const { i18n } = useTranslation();
  return supportChat && (() => intercomOpen(i18n.language));
};

const intercomOpen = (language: string) =>
  supportChat?.open(language).catch((error) => {
    Toast.error();
    Logger.error(error);
  });
