/*
 * Reads whether the user is subscribed to an instrument and toggles that. The current flag selects
 * one of two constant sets, which keep the mutation, its texts and its event together. The event
 * and the toast come after the awaited report, so a change that was reverted causes neither.
 */
import { changeInTurn, reportRevertedChange, useQuery, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics, Toast, type ToastOptions } from '@korvane/utils';
import {
  CREATE_NOTIFICATION_INSTRUMENT,
  DELETE_NOTIFICATION_INSTRUMENT,
  GET_INSTRUMENT_NOTIFIED,
} from '../documents/notifications';

/**
 * `field` must equal the root field of the mutation, because it becomes the key of the expected
 * answer.
 */
const SUBSCRIBE = {
  mutation: CREATE_NOTIFICATION_INSTRUMENT,
  field: 'createNotificationInstrument',
  title: 'notifications:subscribed_to_instrument_toast_title',
  text: 'notifications:subscribed_to_instrument_toast_text',
  event: Analytics.EVENTS.NOTIFICATION_BELL_ACTIVATED,
} as const;

const UNSUBSCRIBE = {
  mutation: DELETE_NOTIFICATION_INSTRUMENT,
  field: 'deleteNotificationInstrument',
  title: 'notifications:unsubscribed_to_instrument_toast_title',
  text: 'notifications:unsubscribed_to_instrument_toast_text',
  event: Analytics.EVENTS.NOTIFICATION_BELL_DEACTIVATED,
} as const;

type Options = { symbol: string; ticker?: string | null; toastProps?: ToastOptions };

/** Whether the user gets notifications about an instrument, and a function that changes it. */
export const useInstrumentNotification = ({ symbol, ticker, toastProps }: Options) => {
  const client = useQueryClient();
  const { t } = useTranslation();
  const { data, loading, queryStatus } = useQuery(GET_INSTRUMENT_NOTIFIED, {
    fetchPolicy: 'cache-and-network',
    variables: { symbol },
  });
  const isSubscribed = data?.getInstrument?.notified;

  /**
   * Changes the flag at once. If the request fails, the flag changes back, a message is shown, and
   * the promise rejects.
   */
  const handleToggleMute = async () => {
    // An undefined flag counts as not subscribed, so a toggle before the first answer subscribes.
    const { mutation, field, title, text, event } = isSubscribed ? UNSUBSCRIBE : SUBSCRIBE;
    // The same query and variables as in the hook above, so that `isMade` reads the flag that the
    // hook shows.
    const question = { query: GET_INSTRUMENT_NOTIFIED, variables: { symbol } };
    const change = changeInTurn<{ symbol: string }>(client, {
      records: [`NotificationInstrument:${symbol}`],
      mutation,
      variables: { symbol },
      expected: { [field]: { symbol } },
      query: question.query,
      queryVariables: question.variables,
    });
    // `isSubscribed` still has its value from before the change, even after the cache was updated.
    // If it was false, the change is made once the cache says true.
    const isMade = () => client.readQuery(question)?.getInstrument?.notified === !isSubscribed;
    await reportRevertedChange(change, { isMade });
    Analytics.log(event, { isin: symbol });
    // `toastProps` comes last, so a caller can replace each of these options. Its `config`
    // replaces the whole object, including the offset.
    Toast.success({
      title: t(title),
      // Bonds and many funds have no ticker.
      text: t(text, { ticker: ticker || symbol }),
      config: { offsetTop: 40 },
      ...toastProps,
    });
  };

  return { handleToggleMute, isSubscribed, initialLoading: queryStatus.initialLoading, loading };
};
