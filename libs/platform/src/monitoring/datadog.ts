import type * as Datadog from '@datadog/mobile-react-native';
import { IS_IOS } from '../device';
import type { monitoring } from './client';
import { watchRequests } from './watch-requests';

type Sdk = typeof Datadog;

/** The percentage of requests to the API that are traced into the server. */
const TRACED_REQUESTS = 10;

let begin: (sdk: Sdk) => void;
const started = new Promise<Sdk>((resolve) => {
  begin = resolve;
});
/** Runs the calls in their order, but not before the package has started. */
const use = (call: (sdk: Sdk) => unknown) => {
  // Errors are ignored, because each would be reported and cause the next one.
  started.then(call).catch(() => {});
};

/** Android needs the whole address. On iPhones, the package adds the path to the origin itself. */
const findEndpoint = (kind: 'logs' | 'rum') => {
  const origin = process.env.EXPO_PUBLIC_DD_URL || undefined;
  return origin && !IS_IOS ? `${origin}/api/v2/${kind}` : origin;
};

let view: string | undefined;
let requests = 0;

/**
 * Sends reports through Datadog's package. It could watch requests, presses and errors itself, but
 * would then report whole addresses and the texts on the screen.
 */
export const datadog: typeof monitoring = {
  async start({ apiUrl, applicationId, clientToken, env, service, version, sessionSamplingRate }) {
    const sdk = await import('@datadog/mobile-react-native');
    const { CoreConfiguration, DdRum, DdSdkReactNative, PropagatorType, TrackingConsent } = sdk;
    await DdSdkReactNative.initialize(
      new CoreConfiguration(clientToken, env, TrackingConsent.GRANTED, {
        site: 'EU1',
        service,
        version,
        logsConfiguration: { customEndpoint: findEndpoint('logs') },
        rumConfiguration: {
          applicationId,
          customEndpoint: findEndpoint('rum'),
          nativeCrashReportEnabled: true,
          sessionSampleRate: sessionSamplingRate,
          telemetrySampleRate: 0,
          // With a list, even an empty one, iPhones report the whole addresses of all requests.
          firstPartyHosts: undefined,
        },
      }),
    );
    begin(sdk);

    const { DATADOG, TRACECONTEXT } = PropagatorType;
    const { origin: apiOrigin } = new URL(apiUrl);
    watchRequests<Datadog.DatadogTracingContext | undefined>(
      ({ method, origin, status, start, end }, trace) => {
        requests += 1;
        const key = String(requests);
        DdRum.startResource(key, method, origin, trace?.getRumResourceContext(), start);
        DdRum.stopResource(key, status, 'fetch', -1, {}, end);
      },
      (origin, init) => {
        if (origin !== apiOrigin) return undefined;
        const trace = DdRum.getTracingContextForPropagators(
          [DATADOG, TRACECONTEXT],
          TRACED_REQUESTS,
        );
        const headers = new Headers(init.headers);
        trace.injectHeadersForRequest((name, value) => headers.set(name, value));
        init.headers = headers;
        return trace;
      },
    );
  },
  setUser(id) {
    use(({ DdSdkReactNative }) =>
      id ? DdSdkReactNative.setUserInfo({ id }) : DdSdkReactNative.clearUserInfo(),
    );
  },
  log({ status, message, ...context }) {
    use(({ DdLogs }) => DdLogs[status](message, context));
  },
  reportError({ message, source, stack = '' }, context) {
    const time = Date.now();
    const kind = source.toUpperCase() as Uppercase<typeof source>;
    use(({ DdRum, ErrorSource }) =>
      DdRum.addError(message, ErrorSource[kind], stack, context, time),
    );
  },
  showView(name) {
    const time = Date.now();
    const former = view;
    view = name;
    use(({ DdRum }) => {
      if (former) DdRum.stopView(former, {}, time);
      return DdRum.startView(name, name, {}, time);
    });
  },
  reportPress(control) {
    const time = Date.now();
    use(({ DdRum, RumActionType }) => DdRum.addAction(RumActionType.TAP, control, {}, time));
  },
};
