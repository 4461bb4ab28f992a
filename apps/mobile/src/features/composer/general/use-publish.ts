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
import { editActivity, PartlySaved } from '../publishing/edit-activity';
import { uploadPictures } from '../publishing/manage-media';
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
  /** Whether others may see some of an edit that has failed. */
  const isPartlySaved = useRef(false);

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
      // This takes longest. If the connection breaks meanwhile, the post is still as it was.
      await uploadPictures(client, post.attachments);
      // Another device may have changed the post since it was opened here.
      const newest = (await fetchPost(client, code)) ?? opened;
      if (!isReplacing && hasNewerText(newest, form, sent.current?.description_delta)) return ask();
      const next = continueWith(newest, form, sent.current);
      sent.current = { ...next, description_delta: trimStartDelta(written.contents) };
      // The editor doesn't show another device's text, so replacing it needs a question.
      const withSeenText = (stored: EditedPost) =>
        hasChangedText(form) ? stored : { ...stored, description, description_delta };
      // If this save fails, the next one compares with what was stored before it.
      handleChange((current) => ({
        ...next,
        activity: withSeenText(newest),
        description_delta: current.description_delta,
      }));
      const edited = await editActivity(client, { post: next, written, newest });
      isPartlySaved.current = false;
      const isDone = isEqual(latest, written.contents);
      if (isDone) return navigation.ifStillHere(() => goBackWithPopToTop(navigation))();
      // The author has written more in the meantime, so the screen stays open. The uploaded pictures
      // are taken over, so that they aren't uploaded again, and what another device has changed, so
      // that the next save doesn't undo it.
      if (!edited) return;
      sent.current = undefined;
      handleChange((current) => ({
        ...continueWith(edited, current),
        activity: withSeenText(edited),
        attachments: edited.media ?? [],
        description_delta: current.description_delta,
      }));
    };
    await save().finally(stop);
  };
  const publish = (isReplacing = false) =>
    alone(() =>
      withBusy(setProcessing, () =>
        post.activity ? sendChange(post.activity, isReplacing) : sendNew(),
      ).catch((error) => {
        // The form stays as it was.
        Logger.error(error);
        if (error instanceof PartlySaved) isPartlySaved.current = true;
        const reason = getRefusedTextReason(error) ?? getRefusalText(error);
        const warning = isPartlySaved.current ? t('activities:edit_partly_saved') : undefined;
        Toast.error({ text: reason ?? warning });
      }),
    );
  const [question, ask] = useReplaceQuestion({ accept: () => publish(true) });
  return { processing, publish, question };
};
