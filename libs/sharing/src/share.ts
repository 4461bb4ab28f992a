import {
  IS_IOS,
  openSystemShareSheet,
  type SharedContent,
  type ShareResult,
  USER_DID_NOT_SHARE,
} from '@korvane/platform';
import { Analytics, Logger } from '@korvane/utils';
import { getSharingChannel } from './sharing-channels';

/** Milliseconds to wait until a closing sheet is gone, so that the system can open its own. */
export const SHARE_TIMEOUT = IS_IOS ? 0 : 100;

export interface ShareAnalytics {
  event: string;
  payload?: Record<string, unknown>;
}

type ShareData = Partial<SharedContent> & { subject?: string };

interface ShareOptions {
  data: ShareData;
  onSuccess?: (target?: string) => void;
  onError?: (message: string) => void;
  /** Without it, no event is logged. */
  analytics?: ShareAnalytics;
}

type OpenSheet = (content: SharedContent) => Promise<ShareResult>;

let openOwnSheet: OpenSheet | undefined;

/** Sets the share sheet for systems that don't have one. Returns a function that removes it. */
export const bindShareSheet = (open: OpenSheet) => {
  openOwnSheet = open;
  return () => {
    if (openOwnSheet === open) openOwnSheet = undefined;
  };
};

const openSheet = async (content: SharedContent) => {
  const result = (await openSystemShareSheet(content)) ?? (await openOwnSheet?.(content));
  if (!result) throw new Error('There is no sheet to share with.');
  return result;
};

/** Opens the share sheet. It never rejects. */
export const share = async ({ data, onSuccess, onError, analytics }: ShareOptions) => {
  const { url = '', message = '', subject = '', title = subject, filename } = data;
  try {
    const { success, message: target } = await openSheet({ url, message, title, filename });
    if (success && analytics) {
      const channel = getSharingChannel(target);
      Analytics.log(analytics.event, { channel, ...analytics.payload });
    }
    onSuccess?.(target);
  } catch (error) {
    logShareFailed(error);
    onError?.(error instanceof Error ? error.message : String(error ?? ''));
  }
};

type OpenShareOptions = Pick<ShareOptions, 'analytics'> & ShareData;

export const openShare = ({ analytics, ...data }: OpenShareOptions) => {
  setTimeout(() => share({ data, analytics }), SHARE_TIMEOUT);
};

/** Logs a failed share. Closing the sheet isn't a failure. */
export const logShareFailed = (error: unknown) => {
  if (error instanceof Error && error.message !== USER_DID_NOT_SHARE) Logger.error(error);
};

/** Adds parameters to the event. Without an event, it returns undefined. */
export const mergeAnalytics = (
  analytics: ShareAnalytics | undefined,
  payload?: ShareAnalytics['payload'],
): ShareAnalytics | undefined =>
  analytics && { event: analytics.event, payload: { ...analytics.payload, ...payload } };
