import { type PushData, pushMessaging } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { tryToOpenWebAppUrlInsideTheApp } from '../../links/open-link';
import { CUSTOMER_IO_KEY, CUSTOMER_IO_URL, WEB_APP_URL } from '../../utils/config';

/** Opens the page that belongs to a message when the user presses the message. */
export const initialize = () => {
  if (!CUSTOMER_IO_KEY) return;
  try {
    pushMessaging.onOpened((data) => {
      if (data.url) tryToOpenWebAppUrlInsideTheApp(`${WEB_APP_URL}/${data.url}`, () => true);
      report(data).catch((error) => Logger.warn(`Opened message not reported: ${error}`));
    });
  } catch (error) {
    Logger.error(error);
  }
};

/** Reports to the sending service that the message was opened. Failures are not retried. */
const report = (data: PushData) =>
  fetch(`${CUSTOMER_IO_URL}/push/events`, {
    method: 'POST',
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      Authorization: `Basic ${CUSTOMER_IO_KEY}`,
    },
    body: JSON.stringify({
      delivery_id: data['CIO-Delivery-ID'],
      event: 'opened',
      device_id: data['CIO-Delivery-Token'],
      timestamp: Math.floor(Date.now() / 1000),
    }),
  });
