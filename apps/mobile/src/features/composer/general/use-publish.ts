import { trimStartDelta } from '@korvane/delta';
import { network } from '@korvane/platform';
import { getRefusalText } from '@korvane/profile';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast, useOneAtATime, withBusy } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { useRef, useState } from 'react';
import { useEditorContext } from '../../../components/editor/editor-context';
import { EditorEvent } from '../../../components/editor/protocol';
import { useReplaceQuestion } from '../../../hooks/use-replace-question';
import { ROUTE } from '../../../navigation/route';
import { goBackWithPopToTop, navigate, navigationRef } from '../../../navigation/service';
import { useNavigation } from '../../../navigation/use-navigation';
import { usePostDraftContext } from '../drafts/draft-context';
import { continueWith, hasChangedText, hasNewerText } from '../newest-post';
import { usePostCreationContext } from '../post-creation-context';
import type { EditedPost, PostForm } from '../post-form';
import { editActivity } from '../publishing/edit-activity';
import { fetchPost } from '../publishing/missing-pictures';
import { getRefusedTextReason } from '../publishing/refused-text';

const { MAIN, POST_CREATION } = ROUTE;

/** Publishes the post. A new one is sent in the background; for an edited one the screen waits. */
export const usePublish = () => {
  const { t } = useTranslation();
  const editor = useEditorContext();
  const client = useQueryClient();
  const navigation = useNavigation();
  const { post, handleChange } = usePostCreationContext();
  const { send } = usePostDraftContext();
  const [processing, setProcessing] = useState(false);
  const alone = useOneAtATime();
  /** What was sent last. The server may have stored it although the save has failed. */
  const sent = useRef<PostForm>(undefined);

  const leave = navigation.ifStillHere(() => {
    const routes = navigationRef.current?.getRootState()?.routes ?? [];
    const composers = routes.filter(({ name }) => name === POST_CREATION.stack);
    // Opened from another composer: returns to that one.
    if (composers.length > 1) goBackWithPopToTop(navigation);
    else navigate(MAIN.stack, { screen: MAIN.HOME.stack, params: { screen: MAIN.HOME.FEED } });
  });
  const sendNew = async () => {
    const { contents, hashtags } = await editor.finish();
    await send(contents, hashtags);
    if (!network.isOnline()) Toast.success({ text: t('activities:post_sent_later') });
    leave();
  };
  const sendChange = async (opened: EditedPost, isReplacing: boolean) => {
    const { code, description, description_delta } = opened;
    let latest = post.description_delta;
    const stop = editor.on(EditorEvent.CONTENTS_CHANGE, ({ contents }) => {
      latest = contents;
    });
    const save = async () => {
      const written = await editor.finish();
      const form = { ...post, description_delta: latest };
      latest = written.contents;
      // Another device may have changed the post since it was opened here.
      const newest = (await fetchPost(client, code)) ?? opened;
      const before = sent.current;
      if (!isReplacing && hasNewerText(newest, form, before?.description_delta)) return ask();
      const next = continueWith(newest, form, before);
      sent.current = {
        ...form,
        attachments: next.attachments,
        description_delta: trimStartDelta(written.contents),
      };
      const saving = editActivity(client, next, written);
      const edited = await saving.catch(() => undefined);
      const isDone = edited && isEqual(latest, written.contents);
      if (isDone) return navigation.ifStillHere(() => goBackWithPopToTop(navigation))();
      // The screen stays open, because the author has written more in the meantime, or the save has
      // failed. What is stored is taken over, so that pictures aren't uploaded again, and what another
      // device has changed, so that the next save doesn't undo it.
      const stored =
        edited ??
        // Without a network, the cache contains what was confirmed.
        (await fetchPost(client, code).catch(() => fetchPost(client, code, 'cache-first')));
      if (stored)
        handleChange((current) => ({
          ...continueWith(stored, current, sent.current),
          ...(edited && { attachments: edited.media ?? [] }),
          // The editor doesn't show another device's text, so the next save asks before replacing it.
          activity: hasChangedText(form) ? stored : { ...stored, description, description_delta },
          description_delta: current.description_delta,
        }));
      await saving;
    };
    await save().finally(stop);
  };
  const publish = (isReplacing = false) =>
    alone(() =>
      withBusy(setProcessing, () =>
        post.activity ? sendChange(post.activity, isReplacing) : sendNew(),
      ).catch((error) => {
        // The post stays as it was.
        Logger.error(error);
        Toast.error({ text: getRefusedTextReason(error) ?? getRefusalText(error) });
      }),
    );
  const [question, ask] = useReplaceQuestion({ accept: () => publish(true) });
  return { processing, publish, question };
};
