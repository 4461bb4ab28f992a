import { isObject } from '@korvane/utils';

/** Messages from the pages of brokers to the application that shows them in a web view. */
export const WebViewMessageKind = { ANALYTICS: 'analytics' } as const;

export interface AnalyticsMessage {
  type: typeof WebViewMessageKind.ANALYTICS;
  payload: { event: string; attributes?: Record<string, unknown> };
}

export const serializeMessage = (message: AnalyticsMessage) => JSON.stringify(message);

/** Returns undefined for other messages of the page. */
export const tryParseMessage = (text: string): AnalyticsMessage | undefined => {
  try {
    const message: unknown = JSON.parse(text);
    return isAnalytics(message) ? message : undefined;
  } catch {
    return undefined;
  }
};

const isAnalytics = (message: unknown): message is AnalyticsMessage =>
  isObject(message) &&
  message.type === WebViewMessageKind.ANALYTICS &&
  isObject(message.payload) &&
  typeof message.payload.event === 'string';
