import { type Delta, trimStartDelta } from '@korvane/delta';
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
import { continueWith, hasNewerText } from '../newest-post';
import { usePostCreationContext } from '../post-creation-context';
import { isEditingActivity } from '../post-form';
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
  /** The server may have stored this text although its answer was lost. */
  const sent = useRef<Delta>(undefined);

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
  const sendChange = async (isReplacing: boolean) => {
    let latest = post.description_delta;
    const stop = editor.on(EditorEvent.CONTENTS_CHANGE, ({ contents }) => {
      latest = contents;
    });
    const save = async () => {
      const written = await editor.finish();
      const form = { ...post, description_delta: latest };
      latest = written.contents;
      // Another device may have changed the post since it was opened here.
      const newest = (await fetchPost(client, post.activity?.code ?? '')) ?? post.activity;
      if (newest && !isReplacing && hasNewerText(newest, form, sent.current)) return ask();
      sent.current = trimStartDelta(written.contents);
      const edited = await editActivity(
        client,
        newest ? continueWith(newest, form) : form,
        written,
      );
      const isDone = isEqual(latest, written.contents);
      if (isDone) return navigation.ifStillHere(() => goBackWithPopToTop(navigation))();
      // The author has written more in the meantime, so the screen stays open. The uploaded pictures
      // are taken over, so that they aren't uploaded again, and what another device has changed, so
      // that the next save doesn't undo it.
      if (!edited) return;
      handleChange((current) => ({
        ...continueWith(edited, current),
        activity: edited,
        attachments: edited.media ?? [],
        description_delta: current.description_delta,
      }));
    };
    await save().finally(stop);
  };
  const publish = (isReplacing = false) =>
    alone(() =>
      withBusy(setProcessing, () =>
        isEditingActivity(post) ? sendChange(isReplacing) : sendNew(),
      ).catch((error) => {
        // The post stays as it was.
        Logger.error(error);
        Toast.error({ text: getRefusedTextReason(error) ?? getRefusalText(error) });
      }),
    );
  const [question, ask] = useReplaceQuestion({ accept: () => publish(true) });
  return { processing, publish, question };
};
