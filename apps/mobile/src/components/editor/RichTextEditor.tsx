import { createDelta, type Delta, OPERATIONS_WHITE_LIST } from '@korvane/delta';
import { px2dp, useTheme } from '@korvane/ui-kit';
import { useEffect, useState } from 'react';
import { WEB_APP_URL } from '../../utils/config';
import { WebView } from '../web-view/WebView';
import { createHtml } from './create-html';
import type { EditorBridge } from './editor-bridge';

type Props = {
  editor: EditorBridge;
  /** What the text begins with. */
  value?: Delta;
  placeholder: string;
  disableMention?: boolean;
};

const LINE_HEIGHT = px2dp(21.6);
/** In place of the room that other pages fill. */
const FIXED = { flexBasis: 'auto', flexGrow: 0, flexShrink: 0 } as const;

/** The page in which people write, as high as its text. */
export const RichTextEditor = ({ editor, value, placeholder, disableMention = false }: Props) => {
  const { textPrimary: text, linkActive: link, textSecondary } = useTheme().palette;
  const [height, setHeight] = useState(LINE_HEIGHT);
  const [html] = useState(() =>
    createHtml(
      {
        placeholder,
        contents: value ?? createDelta(),
        formats: OPERATIONS_WHITE_LIST,
        hasMentions: !disableMention,
      },
      {
        colors: { text, link, placeholder: textSecondary },
        fonts: `${WEB_APP_URL}/fonts`,
        unit: px2dp(1),
      },
    ),
  );

  useEffect(
    () => editor.on('dimensions-change', ({ height }) => setHeight(Math.max(height, LINE_HEIGHT))),
    [editor],
  );
  useEffect(() => {
    const paint = () => editor.send('setColors', { text, link, placeholder: textSecondary });
    paint();
    return editor.on('ready', paint);
  }, [editor, text, link, textSecondary]);
  return (
    <WebView
      isField
      onMessage={(text) => editor.hear(text)}
      // A link in a text that is being written leads nowhere yet.
      onNavigate={() => false}
      onRestart={editor.restart}
      ref={(view) => editor.connect(view)}
      source={{ html }}
      style={[FIXED, { height }]}
      title={placeholder}
    />
  );
};
