import { isPreviewLinkSuccess } from '@korvane/activities';
import { type Delta, isDeltaHyperlink, Source } from '@korvane/delta';
import { type QueryClient, useQueryClient } from '@korvane/query';
import { Logger, useMountEffect } from '@korvane/utils';
import { uniqBy } from 'es-toolkit/array';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useEditorContext } from '../../../components/editor/editor-context';
import { EditorEvent } from '../../../components/editor/protocol';
import { isEmail } from '../../../components/rich-text/open-text-link';
import { CREATE_PREVIEW_LINK } from '../documents';
import { usePostCreationContext } from '../post-creation-context';

const findLink = ({ ops }: Delta): string | undefined =>
  ops
    .filter(isDeltaHyperlink)
    .map(({ attributes }) => String(attributes?.link))
    .find((link) => !isEmail(link));

const createPreviews = async (client: QueryClient, link: string) => {
  try {
    const { data } = await client.mutate(CREATE_PREVIEW_LINK, { variables: { urls: [link] } });
    return data?.response?.results.filter(isPreviewLinkSuccess) ?? [];
  } catch (error) {
    Logger.error(error);
    return [];
  }
};

/** Shows a preview of the first link in the text, unless the post has pictures. */
export const useManagePreviewLinks = () => {
  const editor = useEditorContext();
  const client = useQueryClient();
  const { post, handleChange } = usePostCreationContext();
  const { activity, attachments, description_delta, preview_links, preview_urls } = post;

  /** The requested links. A ref, because the next letter may be typed before React renders. */
  const asked = useRef(new Set<string>());
  /** The link whose preview the user doesn't want, as long as it is the first one in the text. */
  const refused = useRef<string>(undefined);
  const isKnown = (link: string) => preview_links.some(({ original_url }) => original_url === link);

  const add = useEffectEvent((link: string, links: typeof preview_links) => {
    if (links.length > 0) return handleChange({ preview_links: [...preview_links, ...links] });
    // Without a preview, the link has no remove button, but would still prevent adding pictures.
    if (preview_urls.includes(link)) handleChange({ preview_urls: [] });
  });
  const load = async (link: string) => {
    asked.current.add(link);
    add(link, await createPreviews(client, link));
  };
  const find = useEffectEvent((text: Delta) => {
    const link = findLink(text);
    if (link !== refused.current) refused.current = undefined;
    if (attachments.length > 0 || preview_urls.length > 0) return;
    if (!link || link === refused.current || (asked.current.has(link) && !isKnown(link))) return;
    handleChange({ preview_urls: [link] });
    if (!isKnown(link)) load(link);
  });
  useMountEffect(() => {
    // Loads the preview of a draft that was left before it was there.
    preview_urls.filter((link) => !isKnown(link)).forEach(load);
    // The user has removed the preview of the link. If a draft has none, it couldn't be loaded, and
    // is requested again.
    const link = findLink(description_delta);
    const isRemoved = attachments.length === 0 && preview_urls.length === 0;
    if (link && isRemoved && (activity || isKnown(link))) refused.current = link;
  });
  useEffect(
    () =>
      editor.on(EditorEvent.CONTENTS_CHANGE, ({ contents, source }) => {
        if (source === Source.USER) find(contents);
      }),
    [editor],
  );

  return {
    links: uniqBy(
      preview_links.filter(({ original_url }) => preview_urls.includes(original_url ?? '')),
      ({ original_url }) => original_url,
    ),
    remove() {
      [refused.current] = preview_urls;
      handleChange({ preview_urls: [] });
    },
  };
};
