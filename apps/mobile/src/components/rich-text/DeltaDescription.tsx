import { trimRenderTree } from '@korvane/delta';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import type { CollapsedText } from './CollapsibleText';
import { RenderDelta } from './RenderDelta';
import { styles as buttonStyles, TranslateButton, useTranslatePress } from './TranslateButton';
import { RICH_TEXT_IDS } from './text-look';

/** Ends a shortened text. */
export const AFTER_DELTA_TRUNCATE = '...';

type ToggleButtonProps = { onPress: () => void; disabled?: boolean };

export type DeltaDescriptionProps = CollapsedText & {
  disableToggle?: boolean;
  ToggleButton?: ComponentType<ToggleButtonProps>;
  /** The hashtag on whose page the text is shown. */
  hashtag?: string;
  /** The searched text, which is highlighted. */
  search?: string;
  style?: StyleProp<ViewStyle>;
};

/** A rich text with buttons to expand and to translate it. */
export const DeltaDescription = ({
  deltaRenderTree,
  textData: { lastIndex, frame, unseen },
  truncated,
  toggleCollapse,
  disableToggle,
  ToggleButton = ExpandButton,
  isTranslateButtonShown,
  translateButtonText,
  onTranslate,
  isTranslated,
  hashtag,
  search,
  style,
}: DeltaDescriptionProps) => {
  const translate = useTranslatePress({ onTranslate, isTranslated, truncated, toggleCollapse });
  return (
    <View style={style}>
      <View {...frame} testID={TEST_IDS.POST.DESCRIPTION}>
        <RenderDelta
          afterCollapse={truncated && <Typography size="medium">{AFTER_DELTA_TRUNCATE}</Typography>}
          deltaTree={truncated ? trimRenderTree(deltaRenderTree, lastIndex) : deltaRenderTree}
          look={{ hashtag, search, size: 'medium', testIds: RICH_TEXT_IDS }}
        />
        {unseen}
      </View>
      {(isTranslateButtonShown || truncated) && (
        <View style={styles.buttons}>
          <TranslateButton
            isTranslateButtonShown={isTranslateButtonShown}
            onPress={translate}
            testID={TEST_IDS.POST.TRANSLATE_BUTTON}
            translateButtonText={translateButtonText}
          />
          {truncated && (
            <View style={styles.toggle}>
              <ToggleButton disabled={disableToggle} onPress={toggleCollapse} />
            </View>
          )}
        </View>
      )}
    </View>
  );
};

export const ExpandButton = ({ onPress, disabled }: ToggleButtonProps) => {
  const { t } = useTranslation();
  return (
    <Typography
      accessibilityRole="button"
      color="secondary"
      disabled={disabled}
      onPress={onPress}
      size="medium"
      style={buttonStyles.button}
      testID={TEST_IDS.POST.SHOW_MORE_BUTTON}
      weight="bold"
    >
      {t('shared:show_more')}
    </Typography>
  );
};

const styles = RStyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center' },
  toggle: { marginStart: 'auto' },
});
