import { useQuery, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics, Toast, type ToastOptions } from '@korvane/utils';
import {
  CREATE_NOTIFICATION_INSTRUMENT,
  DELETE_NOTIFICATION_INSTRUMENT,
  GET_INSTRUMENT_NOTIFIED,
} from '../documents/notifications';

const SUBSCRIBE = {
  mutation: CREATE_NOTIFICATION_INSTRUMENT,
  field: 'createNotificationInstrument',
  title: 'notifications:subscribed_to_instrument_toast_title',
  text: 'notifications:subscribed_to_instrument_toast_text',
  event: Analytics.EVENTS.NOTIFICATION_BELL_ACTIVATED,
};

const UNSUBSCRIBE = {
  mutation: DELETE_NOTIFICATION_INSTRUMENT,
  field: 'deleteNotificationInstrument',
  title: 'notifications:unsubscribed_to_instrument_toast_title',
  text: 'notifications:unsubscribed_to_instrument_toast_text',
  event: Analytics.EVENTS.NOTIFICATION_BELL_DEACTIVATED,
};

type Options = { symbol: string; ticker?: string | null; toastProps?: ToastOptions };

/** Whether the user is told about an instrument's news, and the way to change it. */
export const useInstrumentNotification = ({ symbol, ticker, toastProps }: Options) => {
  const client = useQueryClient();
  const { t } = useTranslation();
  const { data, loading, queryStatus } = useQuery(GET_INSTRUMENT_NOTIFIED, {
    fetchPolicy: 'cache-and-network',
    variables: { symbol },
  });
  const isSubscribed = data?.getInstrument?.notified;

  /** The flag changes at once; it changes back, and the promise rejects, when the API refuses. */
  const handleToggleMute = async () => {
    const { mutation, field, title, text, event } = isSubscribed ? UNSUBSCRIBE : SUBSCRIBE;
    await client.mutate<object, { symbol: string }>(mutation, {
      variables: { symbol },
      optimisticResponse: { [field]: { symbol } },
    });
    Analytics.log(event, { isin: symbol });
    Toast.success({
      title: t(title),
      text: t(text, { ticker }),
      config: { offsetTop: 40 },
      ...toastProps,
    });
  };

  return { handleToggleMute, isSubscribed, initialLoading: queryStatus.initialLoading, loading };
};
