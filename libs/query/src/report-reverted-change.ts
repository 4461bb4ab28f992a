import { Logger, Toast } from '@korvane/utils';
import { mayBeDone } from './await-answer';

interface Options {
  /** Whether the data that were fetched since contain the change. */
  isMade?: () => boolean;
  /** A translated message in place of the usual one. A function may return none for an error. */
  text?: string | ((error: unknown) => string | undefined);
}

/**
 * Shows a message when a change has failed and was undone on the screen, and throws its error. If
 * the API may have made the change nevertheless, it counts as successful once `isMade` finds it; the
 * caller refetches the data before.
 */
export const reportRevertedChange = async <Result>(
  change: Promise<Result>,
  { isMade, text }: Options = {},
): Promise<Result | undefined> => {
  Toast.hideError();
  try {
    return await change;
  } catch (error) {
    if (mayBeDone(error) && isMade?.()) return undefined;
    Logger.error(error);
    Toast.error({ text: typeof text === 'function' ? text(error) : text });
    throw error;
  }
};
