import type { ComponentType, FunctionComponent, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What the owner of a sheet may ask of it. */
type SheetHandle = {
  /** Goes away as if it had been dragged down. */
  dismiss: () => void;
  /** Back to where it belongs. */
  snapToIndex: (index: number) => void;
};

export type BackdropProps = {
  /** How much of the page it hides, from 0 to 1. */
  opacity?: number;
  /** The positions of the sheet from which on it is seen, and is gone. */
  appearsOnIndex?: number;
  disappearsOnIndex?: number;
  style?: StyleProp<ViewStyle>;
};

/** The panel itself, without the application's header and texts. */
export type SheetProps = {
  open: boolean;
  /** The sheet was dragged down, or the page behind it was touched. Without this it stays. */
  onDismiss?: () => void;
  /** What a screen reader calls it. */
  label: string;
  /** The element that says what it asks, read out with the name; a device reads all in turn. */
  describedBy?: string;
  /** Without this it is as high as its content. */
  height?: number | `${number}%`;
  enablePanDownToClose?: boolean;
  /** False where a finger turns what is inside: a device's sheet then isn't dragged. */
  enableContentPanningGesture?: boolean;
  backdropComponent?: ComponentType<BackdropProps>;
  /** Drawn behind everything in the sheet. */
  backgroundComponent?: FunctionComponent<{ style?: StyleProp<ViewStyle> }>;
  backgroundStyle?: StyleProp<ViewStyle>;
  handleStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** How far a finger moves until it drags the sheet; a browser decides by the direction alone. */
  activeOffsetX?: [number, number];
  activeOffsetY?: [number, number];
  sheetRef?: Ref<SheetHandle>;
  children: ReactNode;
};
