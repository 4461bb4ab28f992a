/*
 * Draws the row of formatting buttons and sends presses to the editor. ITEMS describes the buttons
 * as data, Toolbar picks those that fit the line at the caret, and ToolbarButton works out the
 * state of one button and calls `editor.format`. No state is kept here: both components read the
 * formats from useEditorFormats, so a button changes its look only after the editor has reported
 * new formats, not at the press itself.
 */
import {
  INDENT_ATTRIBUTE,
  IndentFormatValue,
  LIST_ATTRIBUTE,
  ListAttributeValue,
  MAX_INDENT,
  TextAttribute,
} from '@korvane/delta';
import { type TextKey, useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, useTheme } from '@korvane/ui-kit';
import { BoldOutlined } from '@korvane/ui-kit/icons/BoldOutlined';
import { IndentLeftOutlined } from '@korvane/ui-kit/icons/IndentLeftOutlined';
import { IndentRightOutlined } from '@korvane/ui-kit/icons/IndentRightOutlined';
import { ItalicOutlined } from '@korvane/ui-kit/icons/ItalicOutlined';
import { ListOutlined } from '@korvane/ui-kit/icons/ListOutlined';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useEditorContext } from '../../../components/editor/editor-context';
import { KEEP_FOCUS } from '../../../controls/keep-focus';
import { SvgContainer } from '../../../controls/SvgContainer';
import { isActiveFormat, isBulletLine, useEditorFormats } from './editor-formats';

/** On the design screen. */
export const TOOLBAR_HEIGHT = 48;

type Item = {
  Icon: ComponentType;
  labelKey: TextKey;
  format: string;
  value?: string;
  /** Shown only while the caret is in a list. */
  isForLists?: boolean;
};

const { BOLD, ITALIC } = TextAttribute;
const { PLUS, MINUS } = IndentFormatValue;

/**
 * The order here is the order on the screen. `labelKey` also serves as the React key, so two items
 * must not share one. Toolbar draws the separator after the item whose value is PLUS, so the two
 * indent buttons have to stay together at the front.
 */
const ITEMS: readonly Item[] = [
  {
    Icon: IndentLeftOutlined,
    labelKey: 'activities:format_outdent',
    format: INDENT_ATTRIBUTE,
    value: MINUS,
    isForLists: true,
  },
  {
    Icon: IndentRightOutlined,
    labelKey: 'activities:format_indent',
    format: INDENT_ATTRIBUTE,
    value: PLUS,
    isForLists: true,
  },
  { Icon: BoldOutlined, labelKey: 'activities:format_bold', format: BOLD },
  { Icon: ItalicOutlined, labelKey: 'activities:format_italic', format: ITALIC },
  {
    Icon: ListOutlined,
    labelKey: 'activities:format_list',
    format: LIST_ATTRIBUTE,
    value: ListAttributeValue.bullet,
  },
];

/** Buttons for the formats of the text. They show the formats at the caret. */
export const Toolbar = () => {
  const styles = useStyles();
  const { formats } = useEditorFormats();
  // True for bullets only, so in a line with another kind of list the indent buttons stay hidden.
  const isList = isBulletLine(formats);
  return (
    <View role="toolbar" style={styles.toolbar}>
      {ITEMS.filter(({ isForLists }) => isList || !isForLists).map((item) => (
        <View key={item.labelKey} style={styles.item}>
          <ToolbarButton {...item} />
          {item.value === PLUS && <View style={styles.separator} />}
        </View>
      ))}
    </View>
  );
};

const ToolbarButton = ({ Icon, labelKey, format, value, isForLists }: Item) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const editor = useEditorContext();
  const { formats } = useEditorFormats();
  const isActive = isActiveFormat(formats, format, value);
  // Stops at both ends of the range. Without an indent, or with 0, `isActive` is false and
  // outdenting is disabled; at MAX_INDENT, indenting is. The buttons without these values are
  // never disabled.
  const isDisabled =
    (value === MINUS && !isActive) || (value === PLUS && formats[format] === MAX_INDENT);

  const press = () => {
    editor.focus();
    // The indent buttons send a relative step at each press. They must not reach the toggle below:
    // from the second press on the format is active, so it would send false and remove the whole
    // indent.
    if (isForLists) return editor.format(format, value);
    // Only list items can be indented.
    if (format === LIST_ATTRIBUTE && isActive) editor.format(INDENT_ATTRIBUTE, false);
    // Toggles the format. Bold has no value, so it is switched on with `true`; the list is
    // switched on with its bullet value; `false` removes either of them.
    editor.format(format, isActive ? false : (value ?? true));
  };
  // The indent buttons have no on and off, so their colour only tells whether they can be pressed.
  // The others show whether the format is active.
  const color = isForLists
    ? palette[isDisabled ? 'textSecondary' : 'textPrimary']
    : palette[isActive ? 'linkActive' : 'textSecondary'];
  return (
    <Touchable
      {...KEEP_FOCUS}
      accessibilityRole="button"
      accessibilityState={isForLists ? undefined : { selected: isActive }}
      activeOpacity={1}
      aria-label={t(labelKey)}
      disabled={isDisabled}
      hitSlop={10}
      onPress={press}
    >
      <SvgContainer color={color}>
        <Icon />
      </SvgContainer>
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  toolbar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    height: TOOLBAR_HEIGHT,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: palette.toolbarBorder,
    backgroundColor: palette.legacyWidgetBackground,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  separator: { width: 1, height: 24, backgroundColor: palette.toolbarSeparator },
}));
