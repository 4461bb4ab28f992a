import { type ComponentType, createContext, useContext, useState } from 'react';
import { createEditorBridge } from './editor-bridge';

const EditorContext = createContext(createEditorBridge());

/** The editor of the screen around. */
export const useEditorContext = () => useContext(EditorContext);

/** Gives a screen an editor that everything on it can speak to. */
export const withEditor = <Props extends object>(Component: ComponentType<Props>) =>
  function WithEditor(props: Props) {
    const [editor] = useState(createEditorBridge);
    return (
      <EditorContext value={editor}>
        <Component {...props} />
      </EditorContext>
    );
  };
