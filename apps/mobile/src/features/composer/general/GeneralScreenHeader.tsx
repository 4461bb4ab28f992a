import { hasNotEmptyContent } from '@korvane/delta';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet } from '@korvane/ui-kit';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useConfirmDraftForm } from '../../../components/comments/use-confirm-draft-form';
import { useEditorContext } from '../../../components/editor/editor-context';
import { HeaderTitleTranslated } from '../../../navigation/headers';
import { useNavigation } from '../../../navigation/use-navigation';
import { usePreventGoBack } from '../../../navigation/use-prevent-go-back';
import { TEST_IDS } from '../../../test-ids';
import { usePostDraftContext } from '../drafts/draft-context';
import { usePostCreationContext } from '../post-creation-context';
import { isEditingActivity } from '../post-form';

type Props = { onPublish: () => void; processing: boolean };

/** Ends the writing: by sending the post, or by leaving it. */
export const GeneralScreenHeader = ({ onPublish, processing }: Props) => {
  const { t } = useTranslation();
  const editor = useEditorContext();
  const { goBack, setOptions } = useNavigation();
  const { post } = usePostCreationContext();
  const { discard, isDraft, isUnsent } = usePostDraftContext();
  const [sheet, ask] = useConfirmDraftForm({
    onDiscard() {
      discard();
      goBack();
    },
    onDraft: isDraft ? goBack : undefined,
  });
  usePreventGoBack({
    isKept: () => isDraft,
    onGoBack() {
      // What is on its way can't be discarded, and would be lost if it were refused.
      if (processing) return;
      editor.blur();
      ask();
    },
    skip: !isUnsent,
  });
  const isEmpty = !hasNotEmptyContent(post.description_delta);
  // It changes with each letter. A new header as often would draw the whole stack again.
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
