/*
 * Shares the formats at the caret with the components around the editor. The provider listens to
 * the editor's FORMAT_CHANGE events and puts the latest formats into a context, useEditorFormats
 * reads them from there, and the functions at the end interpret them. Without a provider the
 * formats are empty, so nothing counts as active.
 */
import {
  HYPER_LINK_ATTRIBUTE,
  INDENT_ATTRIBUTE,
  LIST_ATTRIBUTE,
  MENTION_ATTRIBUTE,
  TextAttribute,
} from '@korvane/delta';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { useEditorContext } from '../../../components/editor/editor-context';
import type { Formats } from '../../../components/editor/payloads';
import { EditorEvent } from '../../../components/editor/protocol';

const NO_FORMATS: Formats = {};
const EditorFormatsContext = createContext(NO_FORMATS);

/** Provides the formats at the editor's caret. */
export const EditorFormatsProvider = ({ children }: { children: ReactNode }) => {
  const editor = useEditorContext();
  const [formats, setFormats] = useState(NO_FORMATS);
  // Returns what `editor.on` returns, so that React ends the subscription on cleanup. If the
  // formats are equal, the last object is kept, and React sees no change.
  useEffect(
    () =>
      editor.on(EditorEvent.FORMAT_CHANGE, ({ formats: next }) =>
        setFormats((last) => (isSame(last, next) ? last : next)),
      ),
    [editor],
  );
  return <EditorFormatsContext value={formats}>{children}</EditorFormatsContext>;
};

/** Avoids rendering again after letters that don't change the formats. */
const isSame = (one: Formats, other: Formats) => JSON.stringify(one) === JSON.stringify(other);

export const useEditorFormats = () => {
  const formats = useContext(EditorFormatsContext);
  return {
    formats,
    hasFormats: Object.keys(formats).length > 0,
    isHyperLinkActive: Boolean(formats[HYPER_LINK_ATTRIBUTE]),
    isMentionActive: Boolean(formats[MENTION_ATTRIBUTE]),
  };
};

/**
 * For these, any truthy value counts as active, whatever value is asked for: an indent of 2 is
 * active for both indent buttons.
 */
const SWITCHES: readonly string[] = [TextAttribute.BOLD, TextAttribute.ITALIC, INDENT_ATTRIBUTE];

/**
 * The check with `in` matters when no value is given: for an absent format, `undefined ===
 * undefined` would otherwise be true.
 */
export const isActiveFormat = (formats: Formats, format: string, value?: string): boolean =>
  format in formats &&
  (SWITCHES.includes(format) ? Boolean(formats[format]) : formats[format] === value);

export const isBulletLine = (formats: Formats) => isActiveFormat(formats, LIST_ATTRIBUTE, 'bullet');
