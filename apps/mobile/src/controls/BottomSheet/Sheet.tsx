import { usePressCheck } from '@korvane/ui-kit';
import {
  type CSSProperties,
  type SyntheticEvent,
  useContext,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import { BackdropComponent } from './BackdropComponent';
import { SheetHostContext } from './SheetHost';
import type { SheetProps } from './sheet-props';
import { useSheetStyles } from './sheet-styles';
import { type PanelParts, usePanel } from './use-panel';

/**
 * The panel of a sheet in browsers. It uses no library, so the first sheet opens without loading
 * one.
 */
export const Sheet = (props: SheetProps) => {
  const [isPresent, setPresent] = useState(false);
  if (props.open && !isPresent) setPresent(true);
  const host = useContext(SheetHostContext);
  if (!isPresent || host === null) return null;
  return createPortal(<Panel {...props} onGone={() => setPresent(false)} />, host ?? document.body);
};

const Panel = ({
  open,
  onDismiss,
  onGone,
  label,
  describedBy,
  top = 0,
  height,
  enablePanDownToClose = true,
  backdropComponent: Backdrop = BackdropComponent,
  backgroundComponent: Background = View,
  backgroundStyle,
  handleStyle,
  style,
  sheetRef,
  children,
}: SheetProps & { onGone: () => void }) => {
  const styles = useSheetStyles();
  const { isMeant } = usePressCheck();
  const parts = useRef<PanelParts>({});
  const onDrag = enablePanDownToClose ? onDismiss : undefined;
  const settle = usePanel(parts, { open, onDrag, onGone });
  useImperativeHandle(sheetRef, () => ({ dismiss: () => onDismiss?.(), snapToIndex: settle }));

  const keep = (name: keyof PanelParts) => (part: HTMLElement | null) => {
    parts.current[name] = part;
  };
  return (
    <div
      aria-describedby={describedBy}
      aria-label={label}
      aria-modal={top === 0}
      onClick={keepInside}
      onKeyDown={keepInside}
      ref={keep('layer')}
      role="dialog"
      style={{ ...LAYER, top }}
      tabIndex={-1}
    >
      <button
        aria-hidden
        onClick={(event) => isMeant(event as never) && onDismiss?.()}
        ref={keep('shade')}
        style={SHADE}
        tabIndex={-1}
        type="button"
      >
        <Backdrop />
      </button>
      <div ref={keep('panel')} style={{ ...PANEL, height }}>
        <View style={styles.extension} />
        <Background style={[StyleSheet.absoluteFill, styles.background, backgroundStyle, style]} />
        <div ref={keep('handle')}>
          <View style={[styles.handle, handleStyle]}>
            <View style={styles.indicator} />
          </View>
        </div>
        {children}
      </div>
    </div>
  );
};

/**
 * Stops events at the sheet. React passes them on to the component that renders the sheet, even
 * through a portal, and that component may react to presses.
 */
const keepInside = (event: SyntheticEvent) => event.stopPropagation();

const LAYER: CSSProperties = {
  position: 'fixed',
  inset: 0,
  // Keeps the browser from scrolling to a sheet that is still below the screen.
  overflow: 'clip',
  outline: 'none',
};

const SHADE: CSSProperties = {
  position: 'absolute',
  inset: 0,
  padding: 0,
  border: 0,
  background: 'none',
};

const PANEL: CSSProperties = {
  position: 'absolute',
  insetInline: 0,
  bottom: 0,
  display: 'flex',
  flexDirection: 'column',
  maxHeight: 'calc(100% - env(safe-area-inset-top) - 10px)',
  overscrollBehavior: 'contain',
};
