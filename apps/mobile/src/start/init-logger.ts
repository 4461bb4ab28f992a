import { monitoring } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { mapValues } from 'es-toolkit/object';
import { getCurrentParams, getCurrentRoute } from '../navigation/service';
import { getErrorData } from './error-data';
import { isDatadogEnabled } from './init-monitoring';
import { getCodes, getTellable, withoutAddresses } from './usage-events/tellable';

/** Where the person is at the moment of the report. */
export const getDebugData = () => ({
  params: getCodes(getCurrentRoute()?.name, getCurrentParams()),
});

/** What a caller adds to a report follows the rule for events. */
const getContext = (extra: Record<string, unknown> = {}) => getTellable('', extra);

/** Sends to the monitoring what the application reports; developers read it in their console too. */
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
