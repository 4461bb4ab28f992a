import { monitoring } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { mapValues } from 'es-toolkit/object';
import { getCurrentParams, getCurrentRoute } from '../navigation/service';
import { getErrorData } from './error-data';
import { isDatadogEnabled } from './init-monitoring';
import { filterAttributes, getCodes, withoutAddresses } from './usage-events/tellable';

/** The parameters of the open screen. */
export const getDebugData = () => ({
  params: getCodes(getCurrentRoute()?.name, getCurrentParams()),
});

/** Extra data of a report is filtered like the data of events. */
const getContext = (extra: Record<string, unknown> = {}) => filterAttributes('', extra);

/** Sends reports to the monitoring. In development, they also appear in the console. */
export const initLogger = () =>
  Logger.use({
    error(value, extra) {
      if (__DEV__) console.error(value, ...(extra ? [extra] : []));
      const data = getErrorData(value);
      if (!data || !isDatadogEnabled) return;
      const { source, ...texts } = data;
      const { context, ...failure } = mapValues(texts, (text = '') => withoutAddresses(text));
      const more = { ...getDebugData(), context, ...getContext(extra) };
      monitoring.reportError({ ...failure, source }, more);
    },
    warn(message) {
      if (__DEV__) console.warn(message);
      if (!isDatadogEnabled) return;
      monitoring.log({ ...getDebugData(), status: 'warn', message: withoutAddresses(message) });
    },
    debug(message, context) {
      if (__DEV__) console.debug(message, context);
      if (isDatadogEnabled) monitoring.log({ ...getContext(context), status: 'debug', message });
    },
  });
