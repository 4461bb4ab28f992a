import { clearPageCookies, IS_WEB, keyValueStorage } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { useEffect, useState } from 'react';
import { useUserId } from '../../store/selectors/user';

/** The account that has last used pages of others, such as that of a bank. */
const ENTRY = 'web-pages.account';

/**
 * Returns true once no page is still signed in for somebody else. The sign-out deletes the cookies,
 * too, but it may have been interrupted.
 */
export const usePageOwner = (isForeign: boolean) => {
  const owner = String(useUserId() ?? 'guest');
  const [isOwner, setIsOwner] = useState(IS_WEB || !isForeign);
  useEffect(() => {
    if (isOwner) return;
    claimPages(owner)
      .catch(Logger.error)
      .finally(() => setIsOwner(true));
  }, [isOwner, owner]);
  return isOwner;
};

const claimPages = async (owner: string) => {
  if ((await keyValueStorage.getItem(ENTRY)) === owner) return;
  await clearPageCookies();
  await keyValueStorage.setItem(ENTRY, owner);
};
