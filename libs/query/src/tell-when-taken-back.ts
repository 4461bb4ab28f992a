import { Logger, Toast } from '@korvane/utils';
import { isAnswerMissing } from './await-answer';

interface Options {
  /** Whether the server holds the change, as far as it was heard since. */
  isMade?: () => boolean;
  /** In place of the usual words; translated. */
  text?: string;
}

/**
 * Says in one line that a change was taken back, and fails with it. One whose answer was lost may have
 * been made all the same: whoever sends it asks what the server holds before it fails.
 */
export const tellWhenTakenBack = async <Result>(
  change: Promise<Result>,
  { isMade, text }: Options = {},
): Promise<Result | undefined> => {
  Toast.hideError();
  try {
    return await change;
  } catch (error) {
    if (isAnswerMissing(error) && isMade?.()) return undefined;
    Logger.error(error);
    Toast.error(text ? { text } : undefined);
    throw error;
  }
};
