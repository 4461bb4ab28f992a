import { CustomActivityType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { px2dp, RStyleSheet, useTheme } from '@korvane/ui-kit';
import { HeaderHeightContext } from '@react-navigation/elements';
import { use, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OutlineBadge } from '../../../components/composer/OutlineBadge';
import { Editor } from '../../../components/editor/Editor';
import { withEditor } from '../../../components/editor/editor-context';
import { useSetupScroll } from '../../../components/editor/use-setup-scroll';
import { SUGGESTIONS_HEIGHT } from '../../../components/mentions/MentionSuggestions';
import { Attachments } from '../../../components/post-card/Attachments';
import { isSystemActivity } from '../../../components/post-card/is-system-activity';
import { RepostedActivity } from '../../../components/post-card/RepostedActivity';
import { SecurityLine } from '../../../components/post-card/SecurityLine';
import { Page } from '../../../controls/Page';
import { useKeyboard } from '../../../hooks/use-keyboard';
import { makeScreen } from '../../../navigation/make-screen';
import { FeatureOnboarding } from '../../../store/feature-onboarding-slice';
import { TEST_IDS } from '../../../test-ids';
import { forgetPictures } from '../drafts/pictures';
import { usePostCreationContext } from '../post-creation-context';
import { EditorFormatsProvider } from '../toolbar/editor-formats';
import { TOOLBAR_HEIGHT } from '../toolbar/Toolbar';
import { getPostCreationFeatureOnboardingStep } from '../tour/steps';
import { useStartPostCreationOnboarding } from '../tour/use-start-post-creation-onboarding';
import { withFeatureOnboarding } from '../tour/with-feature-onboarding';
import { AuthorHeader } from './AuthorHeader';
import { Badges } from './Badges';
import { Footer } from './Footer';
import { GeneralScreenHeader } from './GeneralScreenHeader';
import { ManagePreviewLinks } from './ManagePreviewLinks';
import { ManageTransaction } from './ManageTransaction';
import { useNewestPost } from './use-newest-post';
import { usePublish } from './use-publish';

const EDITOR_MARGIN = 16;

const General = () => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const headerBottom = use(HeaderHeightContext) ?? 0;
  const { height: keyboardHeight } = useKeyboard();
  // The strip below the toolbar, which belongs to the system.
  const belowToolbar = Math.max(0, bottom - keyboardHeight);
  const { post, handleChange } = usePostCreationContext();
  const { processing, publish, question } = usePublish();
  useNewestPost();
  const [authorBottom, setAuthorBottom] = useState(0);
  const [hasSuggestions, setSuggestions] = useState(false);
  const editorTop = authorBottom + px2dp(EDITOR_MARGIN);
  const scrollProps = useSetupScroll(editorTop);
  // While a mention is being written, the text shrinks so that the suggestions fit below it.
  const maxHeight =
    useWindowDimensions().height -
    headerBottom -
    keyboardHeight -
    px2dp(SUGGESTIONS_HEIGHT + TOOLBAR_HEIGHT);
  const { activity, activity_type, attachments, reposted } = post;

  const removePicture = (id: number) => {
    forgetPictures(attachments.filter((attachment) => attachment.id === id));
    handleChange({ attachments: attachments.filter((attachment) => attachment.id !== id) });
  };
  return (
    <EditorFormatsProvider>
      <GeneralScreenHeader onPublish={publish} processing={processing} />
      <Page hasNavigation testID={TEST_IDS.POST_CREATION.GENERAL_SCREEN}>
        <ScrollView
          {...scrollProps}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={hasSuggestions && { maxHeight }}
        >
          <View
            onLayout={({ nativeEvent: { layout } }) => setAuthorBottom(layout.y + layout.height)}
          >
            <AuthorHeader processing={processing} />
            {activity && isSystemActivity(activity) && (
              <SecurityLine
                data={activity.data}
                instruments={post.securities}
                style={styles.line}
                type={activity_type}
              />
            )}
          </View>
          <View style={styles.editor}>
            <Editor
              mentionOffset={px2dp(TOOLBAR_HEIGHT) + belowToolbar}
              onChange={(text) => handleChange({ description_delta: text })}
              onSuggestions={setSuggestions}
              placeholder={t('activities:share_your_thoughts')}
              value={post.description_delta}
            >
              <ManageTransaction processing={processing} />
              <ManagePreviewLinks />
              <Attachments
                attachments={attachments}
                onClose={processing ? undefined : removePicture}
              />
              <RepostedActivity activity={reposted} type={activity_type} />
            </Editor>
          </View>
        </ScrollView>
        <View style={styles.badges}>
          {activity_type !== CustomActivityType.SHARED && (
            <OutlineBadge style={styles.badge} type={activity_type} />
          )}
          <Badges dashboard={post.dashboard} instruments={post.securities} />
        </View>
        <Footer top={headerBottom + editorTop} processing={processing} />
        <View style={{ height: belowToolbar, backgroundColor: palette.legacyWidgetBackground }} />
      </Page>
      {question}
    </EditorFormatsProvider>
  );
};

const GeneralWithTour = withFeatureOnboarding(General, {
  category: FeatureOnboarding.POST_CREATION,
  getSteps: getPostCreationFeatureOnboardingStep,
  useStartOnboarding: useStartPostCreationOnboarding,
});

/** The main screen of the composer: the text, and everything that was added to the post. */
export const GeneralScreen = makeScreen(withEditor(GeneralWithTour), {
  safeAreaProps: { edges: [] },
});

const styles = RStyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 8 },
  editor: { flexGrow: 1, marginTop: EDITOR_MARGIN },
  line: { marginTop: 12 },
  badge: { alignSelf: 'center' },
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    marginTop: 'auto',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
});
