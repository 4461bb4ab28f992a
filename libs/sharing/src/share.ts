import {
  IS_IOS,
  openSystemShareSheet,
  type SharedContent,
  type ShareResult,
  USER_DID_NOT_SHARE,
} from '@korvane/platform';
import { Analytics, Logger } from '@korvane/utils';
import { getSharingChannel } from './sharing-channels';

/** A sheet that closes needs a moment before the system can open its own. */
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
  /** Without it, nothing is counted. */
  analytics?: ShareAnalytics;
}

type OpenSheet = (content: SharedContent) => Promise<ShareResult>;

let openOwnSheet: OpenSheet | undefined;

/** Binds the sheet that stands in where the system has none; gives what takes it away again. */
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

/** Lets the person choose where something goes. It never fails. */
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

/** Closing the sheet is no failure. */
export const logShareFailed = (error: unknown) => {
  if (error instanceof Error && error.message !== USER_DID_NOT_SHARE) Logger.error(error);
};

/** Lets an event tell more; where none is wanted, there is still none. */
export const mergeAnalytics = (
  analytics: ShareAnalytics | undefined,
  payload?: ShareAnalytics['payload'],
): ShareAnalytics | undefined =>
  analytics && { event: analytics.event, payload: { ...analytics.payload, ...payload } };
