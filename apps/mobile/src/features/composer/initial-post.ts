import { isPreviewLinkSuccess } from '@korvane/activities';
import {
  type Delta,
  getInstrumentMentionValue,
  getMentionBlotAttributes,
  getMentionBlotNodeText,
  getValidDelta,
  MentionType,
  NEW_LINE,
  WHITE_SPACE,
} from '@korvane/delta';
import { isObject } from '@korvane/utils';
import { isEmptyObject } from 'es-toolkit/predicate';
import type { ComposerParams } from '../../components/composer/open-composer';
import { defaultPost, type EditedPost, type PostDashboard, type PostForm } from './post-form';

/**
 * The contents with which the composer opens: a post to edit, given contents, or the unsent draft.
 */
export const getInitialPost = (
  { activity, preSelected, type }: ComposerParams,
  draft: Partial<PostForm> | null | undefined,
): PostForm => {
  if (activity) return getEditDraftForm(activity);
  const isPlain = !preSelected || isEmptyObject(preSelected);
  return {
    ...defaultPost,
    ...preSelected,
    description_delta: describeInstruments(preSelected?.securities),
    ...(isPlain && draft),
    ...(type && { activity_type: type }),
  };
};

/** Starts the text with a mention of the given instrument. */
const describeInstruments = ([instrument]: PostForm['securities'] = []): Delta => {
  if (!instrument) return { ops: [] };
  const value = getInstrumentMentionValue(instrument);
  const mention = { type: MentionType.SECURITY, value, index: 0, initValue: value, search: '' };
  return {
    ops: [
      {
        insert: getMentionBlotNodeText(mention),
        attributes: { mention: getMentionBlotAttributes(mention) },
      },
      { insert: `${WHITE_SPACE}${NEW_LINE}` },
    ],
  };
};

/** Turns a published post into the composer's form. */
export const getEditDraftForm = (activity: EditedPost): PostForm => {
  const { access_type, activity_type, description, description_delta, transaction } = activity;
  const data = isObject(activity.data) ? activity.data : undefined;
  const previews = activity.preview_links?.results.filter(isPreviewLinkSuccess) ?? [];
  return {
    access_type,
    activity_type,
    activity,
    data,
    transaction,
    reposted: activity.reposted ?? null,
    description: description ?? '',
    description_delta: getValidDelta(description_delta, description),
    securities: activity.securities?.flatMap(({ instrument }) => instrument ?? []) ?? [],
    dashboard: data?.dashboard as PostDashboard | undefined,
    attachments: activity.media ?? [],
    preview_links: previews,
    preview_urls: previews.flatMap(({ original_url }) => original_url ?? []),
  };
};
