import { type CSSProperties, type ReactNode, useContext } from 'react';
import { createPortal } from 'react-dom';
import { SheetHostContext } from '../BottomSheet/SheetHost';

type Props = { children: ReactNode };

/**
 * Draws its children above all screens. Their position is measured from the window's lower edge.
 */
export const Layer = ({ children }: Props) => {
  const host = useContext(SheetHostContext);
  return host === null
    ? null
    : createPortal(<div style={LOWER_EDGE}>{children}</div>, host ?? document.body);
};

const LOWER_EDGE: CSSProperties = { position: 'fixed', insetInline: 0, bottom: 0 };
