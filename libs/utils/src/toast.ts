import type { ReactElement } from 'react';

/** The position and animation of a toast. Lengths are in the screen's units. */
export type ToastConfig = {
  /** The distance from the safe area at the top. */
  offsetTop: number;
  /** The distance from the safe area at the bottom. */
  offsetBottom: number;
  /** The position of a toast that slides in from the left or right. */
  position: 'top' | 'bottom';
  from: 'top' | 'bottom' | 'left' | 'right';
  /** How many milliseconds it takes to slide in, and to slide out. */
  animationSpeed: number;
  /** Whether the toast closes by itself after its duration. */
  autoHide: boolean;
  opacity: number;
};

export type ToastOptions = {
  /**
   * Translated already, like `text`. Without them, the usual texts of the toast's type are shown.
   */
  title?: string;
  text?: string;
  /** In milliseconds; 5000 by default. */
  duration?: number;
  /** Called when the toast is pressed, which doesn't close it. */
  onPress?: () => void;
  /** Called after the toast has slid out, unless another toast has replaced it. */
  onClose?: () => void;
  config?: Partial<ToastConfig>;
  /** For toasts of the type "network": whether the device is online. */
  isConnected?: boolean;
  /** Replaces the icon of the toast's type, as `color` replaces its colour. */
  icon?: ReactElement<object>;
  color?: 'default' | 'green' | 'red' | 'blue';
  testID?: string;
};

export const ToastType = { SUCCESS: 'success', ERROR: 'error', REPORT: 'report' } as const;
export type ToastType = (typeof ToastType)[keyof typeof ToastType];

/** Only the application itself shows the toast about the network. */
export type ExtendedToastType = ToastType | 'network';

type ToastImplementation = {
  success(options?: ToastOptions): void;
  error(options?: ToastOptions): void;
  byType(type: ExtendedToastType, options?: ToastOptions): void;
  hideError?(): void;
};

let implementation: ToastImplementation | undefined;

/**
 * Shows short messages over the current screen, with the implementation set by `use`. Before that,
 * messages are dropped. `Toast.error()` without a text says that something went wrong.
 */
export const Toast = {
  use(next: ToastImplementation) {
    implementation = next;
  },
  success(options?: ToastOptions) {
    implementation?.success(options);
  },
  error(options?: ToastOptions) {
    implementation?.error(options);
  },
  byType(type: ExtendedToastType, options?: ToastOptions) {
    implementation?.byType(type, options);
  },
  /** Called before another try, so that the error of the last one isn't shown any longer. */
  hideError() {
    implementation?.hideError?.();
  },
};
