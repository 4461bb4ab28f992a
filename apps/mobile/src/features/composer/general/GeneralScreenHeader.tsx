import { hasNotEmptyContent } from '@korvane/delta';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useConfirmDraftForm } from '../../../components/comments/use-confirm-draft-form';
import { useEditorContext } from '../../../components/editor/editor-context';
import { HeaderTitleTranslated } from '../../../navigation/headers';
import { useNavigation } from '../../../navigation/use-navigation';
import { useLeave, usePreventGoBack } from '../../../navigation/use-prevent-go-back';
import { TEST_IDS } from '../../../test-ids';
import { usePostDraftContext } from '../drafts/draft-context';
import { usePostCreationContext } from '../post-creation-context';
import { isEditingActivity } from '../post-form';

type Props = { onPublish: () => void; processing: boolean };

/** Has the button that publishes the post, and asks before an unsent post is left. */
export const GeneralScreenHeader = ({ onPublish, processing }: Props) => {
  const { t } = useTranslation();
  const editor = useEditorContext();
  const leave = useLeave();
  const { setOptions } = useNavigation();
  const { post } = usePostCreationContext();
  const { discard, isDraft, isUnsent } = usePostDraftContext();
  const [sheet, ask] = useConfirmDraftForm({
    onDiscard() {
      discard();
      leave();
    },
    onDraft: isDraft ? leave : undefined,
  });
  usePreventGoBack({
    // A post that is being sent can't be discarded, and would be lost if the server refused it.
    isBusy: isUnsent && processing,
    isKept: () => isDraft,
    onGoBack() {
      editor.blur();
      ask();
    },
    skip: !isUnsent,
  });
  const isEmpty = !hasNotEmptyContent(post.description_delta);
  // An effect event, because `onPublish` changes with each letter, and a new header each time would
  // render the whole stack again.
  const publish = useEffectEvent(onPublish);
  useLayoutEffect(() => {
    setOptions({
      headerRight: () => (
        <Button
          disabled={isEmpty}
          loading={processing}
          onPress={() => publish()}
          style={styles.button}
          testID={TEST_IDS.POST_CREATION.POST_BUTTON}
        >
          {t('shared:post')}
        </Button>
      ),
    });
  }, [isEmpty, processing, setOptions, t]);
  return (
    <>
      <HeaderTitleTranslated
        i18nKey={isEditingActivity(post) ? 'activities:update_post' : 'activities:create_post'}
      />
      {sheet}
    </>
  );
};

const styles = RStyleSheet.create({ button: { minWidth: 82 } });
