import { type ComponentType, createContext, useContext, useState } from 'react';
import { createEditorBridge } from './editor-bridge';

const EditorContext = createContext(createEditorBridge());

/** The editor of the current screen. */
export const useEditorContext = () => useContext(EditorContext);

/** Gives a screen an editor that all components on it can use. */
export const withEditor = <Props extends object>(Component: ComponentType<Props>) =>
  function WithEditor(props: Props) {
    const [editor] = useState(createEditorBridge);
    return (
      <EditorContext value={editor}>
        <Component {...props} />
      </EditorContext>
    );
  };
