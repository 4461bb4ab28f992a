import { GET_USER_EMAIL, useEndServerSession } from '@korvane/auth';
import { getAuthorizationHeaderValue, TIED_TO_TOKEN, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { useConfirmation } from '@korvane/utils';
import { useRef, useState } from 'react';
import { isUnconfirmedHere } from '../../store/selectors/tracking';

/**
 * Asks whether the account of a session that a link has opened belongs to the user. Anyone can send
 * a link to an account of their own, and then read what others enter there.
 */
export const useOwnerQuestion = () => {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const endServerSession = useEndServerSession();
  const [email, setEmail] = useState('');
  const answer = useRef((_: boolean) => {});
  const [question, ask] = useConfirmation({
    accept: () => answer.current(true),
    acceptButtonText: t('shared:continue_flow'),
    cancel: () => answer.current(false),
    text: () => ({ i18nKey: 'auth:account_of_link', values: { email } }),
    title: t('auth:is_your_account'),
  });

  const isOwner = async (token: string) => {
    const { data } = await queryClient.query(GET_USER_EMAIL, {
      // The user isn't signed in yet, so this must not change what the screens show.
      fetchPolicy: 'no-cache',
      context: {
        ...TIED_TO_TOKEN,
        headers: { Authorization: getAuthorizationHeaderValue(token) },
        queryDeduplication: false,
      },
    });
    const owner = data?.me?.email;
    if (!owner) throw new Error('The API knows no user for this token.');
    if (isUnconfirmedHere(owner)) return true;
    setEmail(owner);
    ask();
    const isConfirmed = await new Promise<boolean>((resolve) => {
      answer.current = resolve;
    });
    if (!isConfirmed) endServerSession(token);
    return isConfirmed;
  };
  return { isOwner, question };
};
