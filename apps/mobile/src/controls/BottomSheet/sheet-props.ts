import type { ComponentType, FunctionComponent, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The methods of `sheetRef`. */
type SheetHandle = {
  /** Closes the sheet as if the user had dragged it down. */
  dismiss: () => void;
  /** Moves the sheet back to its open position. */
  snapToIndex: (index: number) => void;
};

export type BackdropProps = {
  /** How much of the page it hides, from 0 to 1. */
  opacity?: number;
  /** The positions of the sheet at which the backdrop appears and disappears. */
  appearsOnIndex?: number;
  disappearsOnIndex?: number;
  style?: StyleProp<ViewStyle>;
};

/** The props of the panel itself, without a header and texts. */
export type SheetProps = {
  open: boolean;
  /**
   * Called when the user drags the sheet down or touches the page behind it. Without it, neither
   * closes the sheet.
   */
  onDismiss?: () => void;
  /** The name for screen readers. */
  label: string;
  /**
   * The id of the element that describes the sheet. Browsers read it together with the label;
   * phones read the whole content anyway.
   */
  describedBy?: string;
  /** The height at the top of the window that stays usable, such as that of the header. */
  top?: number;
  /** By default, the sheet is as high as its content. */
  height?: number | `${number}%`;
  enablePanDownToClose?: boolean;
  /** False if the content itself is dragged up and down, such as a wheel. Only for phones. */
  enableContentPanningGesture?: boolean;
  backdropComponent?: ComponentType<BackdropProps>;
  /** Drawn behind the content. */
  backgroundComponent?: FunctionComponent<{ style?: StyleProp<ViewStyle> }>;
  backgroundStyle?: StyleProp<ViewStyle>;
  handleStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * How far a finger moves before it drags the sheet. Only for phones; browsers use the direction.
   */
  activeOffsetX?: [number, number];
  activeOffsetY?: [number, number];
  sheetRef?: Ref<SheetHandle>;
  children: ReactNode;
};
