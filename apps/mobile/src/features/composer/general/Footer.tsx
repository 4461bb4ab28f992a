import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, px2dp, Touchable, useTheme } from '@korvane/ui-kit';
import { FormattingOutlined } from '@korvane/ui-kit/icons/FormattingOutlined';
import { MoreOutlined } from '@korvane/ui-kit/icons/MoreOutlined';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useEditorContext } from '../../../components/editor/editor-context';
import { EditorEvent } from '../../../components/editor/protocol';
import { useBottomSheetControllers } from '../../../controls/BottomSheet/use-bottom-sheet-controllers';
import { KEEP_FOCUS } from '../../../controls/keep-focus';
import { SvgContainer } from '../../../controls/SvgContainer';
import { useNavigation } from '../../../navigation/use-navigation';
import { TEST_IDS } from '../../../test-ids';
import { AnimatedToolbar } from '../toolbar/AnimatedToolbar';
import { useEditorFormats } from '../toolbar/editor-formats';
import { TOOLBAR_HEIGHT } from '../toolbar/Toolbar';
import { BottomCardActions } from './BottomCardActions';
import { type ActionRecord, useActions } from './use-actions';

/** The height of a window in which the sheet doesn't cover the text field. */
const LEAST_HEIGHT = 650;

type Props = {
  /** The height of the headers and the author's row, which end where the text begins. */
  top: number;
  processing: boolean;
};

/** The bar below the text with buttons for what can be added to the post. */
export const Footer = ({ top, processing }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  const { isFocused } = useNavigation();
  const editor = useEditorContext();
  const { hasFormats } = useEditorFormats();
  const actions = useActions();
  const [isToolbarOpen, setToolbarOpen] = useState(false);
  const hasRoom = useWindowDimensions().height >= px2dp(LEAST_HEIGHT);
  const [isSheetOpen, openSheet, closeSheet] = useBottomSheetControllers(hasRoom);

  const toggleToolbar = () => {
    editor.focus();
    setToolbarOpen(!isToolbarOpen);
  };
  const formatting: ActionRecord = {
    icon: <FormattingOutlined />,
    text: t('activities:formatting_action'),
    onPress: toggleToolbar,
    color: isToolbarOpen || hasFormats ? palette.linkActive : undefined,
    testID: TEST_IDS.POST_CREATION.FORMATTING,
  };
  const more: ActionRecord = {
    icon: <MoreOutlined />,
    text: t('activities:add_to_post'),
    onPress() {
      openSheet();
      editor.blur();
    },
    testID: TEST_IDS.POST_CREATION.MORE_OPTIONS,
  };
  const isWritingOn = useRef(!isSheetOpen);
  const close = (isToGoOn: boolean) => {
    isWritingOn.current = isToGoOn;
    closeSheet();
  };
  useEffect(() => {
    // The open sheet keeps the focus, so the editor gets it only after the sheet was closed.
    if (!isSheetOpen && isWritingOn.current && isFocused()) editor.focus();
  }, [isSheetOpen, editor, isFocused]);
  // In browsers, the keyboard and screen readers can reach the text below the open sheet.
  useEffect(() => editor.on(EditorEvent.FOCUS, closeSheet), [editor, closeSheet]);
  const { dashboard, gallery, hashtag, security } = actions;
  return (
    <View>
      {isToolbarOpen && <RisingToolbar onHide={toggleToolbar} />}
      <View style={styles.bar}>
        {[gallery, dashboard, security, hashtag, formatting, more].map((action: ActionRecord) => (
          <Touchable
            {...KEEP_FOCUS}
            accessibilityRole="button"
            aria-label={action.text}
            disabled={processing || action.disabled}
            hitSlop={10}
            key={action.testID}
            onPress={() => {
              // The sheet may still be on its way up.
              closeSheet();
              action.onPress();
            }}
            testID={action.testID}
          >
            <SvgContainer
              color={action.color ?? palette.textSecondary}
              style={action.disabled && { opacity: 0.5 }}
            >
              {action.icon}
            </SvgContainer>
          </Touchable>
        ))}
      </View>
      <BottomCardActions
        actions={actions}
        close={close}
        isOpen={isSheetOpen}
        processing={processing}
        top={top}
      />
    </View>
  );
};

/** Slides up from behind the bar. */
const RisingToolbar = ({ onHide }: { onHide: () => void }) => {
  const styles = useStyles();
  const bottom = useSharedValue(0);
  useEffect(() => {
    // Overlaps the bar by the width of their borders.
    bottom.set(withSpring(px2dp(TOOLBAR_HEIGHT - 2), { damping: 30, stiffness: 400, mass: 1 }));
  }, [bottom]);
  const position = useAnimatedStyle(() => ({ bottom: bottom.get() }));
  return <AnimatedToolbar onHide={onHide} style={[styles.toolbar, position]} />;
};

const useStyles = createDynamicStyles(({ palette }) => ({
  toolbar: { position: 'absolute', left: 0, right: 0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    height: TOOLBAR_HEIGHT,
    borderTopWidth: 1,
    borderTopColor: palette.toolbarBorder,
    backgroundColor: palette.legacyWidgetBackground,
  },
}));
