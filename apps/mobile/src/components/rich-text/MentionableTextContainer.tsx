import { deltaToRenderTree, parseDeltaFromApi, trimRenderTree } from '@korvane/delta';
import { useTranslation } from '@korvane/translations';
import { Font, Typography, type TypographyProps } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { type CollapsedText, CollapsibleText, type KeptCollapse } from './CollapsibleText';
import { RenderDelta } from './RenderDelta';
import { TranslateButton, useTranslatePress } from './TranslateButton';
import { PLAIN_TEXT_IDS } from './text-look';

type LookProps = {
  size?: TypographyProps['size'];
  /** The hashtag on whose page the text is shown. */
  hashtag?: string;
  /** Called by a press outside of mentions and links. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

type Props = LookProps &
  Partial<KeptCollapse> & {
    /** The stored text, with tags for its mentions. */
    description?: string | null;
    translated?: { source_lang?: string | null; translated_content?: string | null } | null;
    numberOfLines: number;
    /** The part of the screen's width that isn't available for the text. */
    contentPadding: number;
    /** Collapses an expanded text while it is true. */
    isReCollapseNeed?: boolean;
    onCollapse?: () => void;
    /** The post's code and the comment's ID, for lists that keep the state of the text. */
    code?: string;
    id?: number;
  };

/** A text without formats, such as a comment. Its mentions and links are clickable. */
export const MentionableTextContainer = ({
  code = '',
  collapseState,
  contentPadding,
  description,
  id,
  isReCollapseNeed,
  numberOfLines,
  onCollapse,
  onCollapseChange,
  translated,
  ...look
}: Props) => {
  const { t } = useTranslation();
  const showMoreText = `... ${t('shared:show_more')}`;
  return (
    <CollapsibleText
      afterTruncateContent={{ text: showMoreText, fontFamily: Font.BOLD }}
      code={code}
      collapseState={collapseState}
      contentPadding={contentPadding}
      id={id}
      isReCollapseNeed={isReCollapseNeed}
      numberOfLines={numberOfLines}
      onCollapse={onCollapse}
      onCollapseChange={code && id ? onCollapseChange : undefined}
      size={look.size}
      text={{
        deltaRenderTree: getTree(description),
        translated: translated && {
          source_lang: translated.source_lang,
          translatedDeltaRenderTree: getTree(translated.translated_content),
        },
      }}
    >
      {(text) => <MentionableText {...look} {...text} showMoreText={showMoreText} />}
    </CollapsibleText>
  );
};

const getTree = (text?: string | null) => deltaToRenderTree(parseDeltaFromApi(text ?? ''));

const MentionableText = ({
  deltaRenderTree,
  hashtag,
  isTranslateButtonShown,
  onPress,
  showMoreText,
  size = 'medium',
  style,
  textData: { lastIndex, frame, unseen },
  toggleCollapse,
  translateButtonText,
  truncated,
  ...translation
}: LookProps & CollapsedText & { showMoreText: string }) => {
  const translate = useTranslatePress({ ...translation, toggleCollapse, truncated });
  return (
    <View style={style}>
      <View {...frame}>
        <RenderDelta
          afterCollapse={
            truncated && (
              <Typography
                accessibilityRole="button"
                color="secondary"
                onPress={toggleCollapse}
                size={size}
                testID={TEST_IDS.TEXT.SHOW_MORE_BUTTON}
                weight="bold"
              >
                {showMoreText}
              </Typography>
            )
          }
          deltaTree={truncated ? trimRenderTree(deltaRenderTree, lastIndex) : deltaRenderTree}
          look={{ hashtag, onPress, size, testIds: PLAIN_TEXT_IDS }}
        />
        {unseen}
      </View>
      <TranslateButton
        isTranslateButtonShown={isTranslateButtonShown}
        onPress={translate}
        size={size}
        testID={TEST_IDS.TEXT.TRANSLATE_BUTTON}
        translateButtonText={translateButtonText}
      />
    </View>
  );
};
