import { GET_ACTIVITY } from '@korvane/activities';
import { lookUp, type QueryClient } from '@korvane/query';
import { translate } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import { services } from '../../../store/services';
import { forgetPictures } from '../drafts/pictures';
import type { NewAttachment } from '../post-form';
import { manageMedia } from './manage-media';

/** Loads a post with the variables of the feeds, so that they can show it from the cache. */
export const fetchPost = async (client: QueryClient, code: string) => {
  const { feedLanguages: languages } = services.store.getState().settings;
  const { data } = await client.query(GET_ACTIVITY, {
    ...lookUp(),
    variables: { code, languages, skipTranslated: false },
  });
  return data?.activity;
};

/** Shows a message about a post's missing pictures. A press on it uploads them again. */
export const offerMissingPictures = (
  client: QueryClient,
  code: string,
  pictures: readonly NewAttachment[],
) => {
  if (pictures.length === 0) return;
  let isAnswered = false;
  const sendAgain = async () => {
    if (isAnswered) return;
    isAnswered = true;
    Toast.hideError();
    const missing = await add(client, code, pictures).catch(() => pictures);
    forgetPictures(pictures.filter((picture) => !missing.includes(picture)));
    offerMissingPictures(client, code, missing);
    if (missing.length < pictures.length) await fetchPost(client, code);
  };
  Toast.error({
    text: translate('activities:missing_picture', { count: pictures.length }),
    config: { autoHide: false },
    onPress: () => void sendAgain().catch(Logger.error),
    onClose: () => !isAnswered && forgetPictures(pictures),
  });
};

const add = async (client: QueryClient, code: string, pictures: readonly NewAttachment[]) => {
  const previous = (await fetchPost(client, code))?.media ?? [];
  return manageMedia(client, { code, attachments: [...previous, ...pictures], previous });
};
