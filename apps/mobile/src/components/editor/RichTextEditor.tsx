import { px2dp } from '@korvane/ui-kit';
import { useMountEffect } from '@korvane/utils';
import { type ComponentProps, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from '../web-view/WebView';
import { DEFAULT_COLORS } from './create-html';
import { createEditorBridge, type EditorBridge } from './editor-bridge';
import type { EditorColors, EventArguments, PageOptions } from './payloads';
import { EditorEvent } from './protocol';

/** The event of each listener prop. Only the functions of the first render are used. */
const EVENTS = {
  onSelectionChange: EditorEvent.SELECTION_CHANGE,
  onEditorChange: EditorEvent.EDITOR_CHANGE,
  onTextChange: EditorEvent.TEXT_CHANGE,
  onHtmlChange: EditorEvent.HTML_CHANGE,
  onDimensionsChange: EditorEvent.DIMENSIONS_CHANGE,
  onBlur: EditorEvent.BLUR,
  onFocus: EditorEvent.FOCUS,
  onMentionChange: EditorEvent.MENTION_CHANGE,
  onPressEnter: EditorEvent.PRESS_ENTER,
} as const;

type Listeners = {
  [Name in keyof typeof EVENTS]?: (...args: EventArguments<(typeof EVENTS)[Name]>) => void;
};

type Props = Listeners & {
  ref?: Ref<EditorBridge>;
  /** For a screen that uses the editor before this component is mounted. */
  editor?: EditorBridge;
  theme?: Partial<EditorColors>;
  /** Used only on the first render, as are the three props below. */
  editorOptions?: Omit<PageOptions, 'disableMention'>;
  disableMention?: boolean;
  customStyles?: readonly string[];
  /** As high as its text. Otherwise it fills its parent. */
  autoSize?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Its `onMessage` gets the messages that don't belong to the editor. */
  webview?: Partial<ComponentProps<typeof WebView>>;
};

const LINE_HEIGHT = px2dp(21.6);
/** Overrides the style of other web views, which fill their parent. */
const FIXED = { flexBasis: 'auto', flexGrow: 0, flexShrink: 0 } as const;

/** A web view with a field for formatted text. Its ref has a method for each command. */
export const RichTextEditor = ({
  ref,
  editor: given,
  theme,
  editorOptions,
  disableMention,
  customStyles,
  autoSize,
  style,
  webview,
  ...listeners
}: Props) => {
  const { background, color, placeholder, link, scheme } = { ...DEFAULT_COLORS, ...theme };
  const [editor] = useState(() => given ?? createEditorBridge());
  const [height, setHeight] = useState(LINE_HEIGHT);
  const [html] = useState(() =>
    editor.getInitialHtml(
      { ...editorOptions, disableMention },
      { colors: { background, color, placeholder, link, scheme }, autoSize, customStyles },
    ),
  );
  useImperativeHandle(ref, () => editor, [editor]);

  useMountEffect(() => {
    const stops = [
      editor.on(EditorEvent.DIMENSIONS_CHANGE, (size) =>
        setHeight(Math.max(size.height, LINE_HEIGHT)),
      ),
    ];
    for (const [name, event] of Object.entries(EVENTS)) {
      const handler = listeners[name as keyof Listeners] as (() => void) | undefined;
      if (handler) stops.push(editor.on(event, handler));
    }
    return () => {
      for (const stop of stops) stop();
    };
  });
  useEffect(() => {
    const paint = () => editor.setColors({ background, color, placeholder, link, scheme });
    paint();
    return editor.on(EditorEvent.READY, paint);
  }, [editor, background, color, placeholder, link, scheme]);
  return (
    <WebView
      isField
      // Links don't open while the text is being edited.
      onNavigate={() => false}
      title={editorOptions?.placeholder ?? ''}
      {...webview}
      onMessage={(text) => {
        if (!editor.onMessage(text)) webview?.onMessage?.(text);
      }}
      onRestart={editor.restart}
      ref={(view) => editor.connect(view)}
      source={{ html }}
      style={[autoSize && [FIXED, { height }], style]}
    />
  );
};
