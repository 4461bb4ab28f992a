import { monitoring } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { getCurrentParams } from '../navigation/service';
import { withoutSecrets } from '../utils/without-secrets';
import { getErrorData } from './error-data';
import { isDatadogEnabled } from './init-monitoring';

/** Where the person is at the moment of the report. */
export const getDebugData = () => ({ params: withoutSecrets(getCurrentParams()) });

const report = (entry: Parameters<typeof monitoring.report>[0]) => {
  if (isDatadogEnabled) monitoring.report(entry);
};

/** Sends to the monitoring what the application reports; developers read it in their console too. */
export const initLogger = () =>
  Logger.use({
    error(value, extra) {
      if (__DEV__) console.error(value, ...(extra ? [extra] : []));
      const data = getErrorData(value);
      if (!data) return;
      const { message, source, stack, context } = data;
      report({
        ...getDebugData(),
        context,
        ...extra,
        status: 'error',
        message,
        error: { source, stack },
      });
    },
    warn(message) {
      if (__DEV__) console.warn(message);
      report({ ...getDebugData(), status: 'warn', message });
    },
    debug(message, context) {
      if (__DEV__) console.debug(message, context);
      report({ ...context, status: 'debug', message });
    },
  });
