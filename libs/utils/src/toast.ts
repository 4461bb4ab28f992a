import type { ReactElement } from 'react';

/** Where a toast comes from and rests; lengths are those of the device. */
export type ToastConfig = {
  /** Between the safe area and a toast that rests at the top, or at the bottom. */
  offsetTop: number;
  offsetBottom: number;
  /** Where a toast rests that comes from the left or the right. */
  position: 'top' | 'bottom';
  from: 'top' | 'bottom' | 'left' | 'right';
  /** Milliseconds that it takes to slide in, and to slide out. */
  animationSpeed: number;
  /** Leaves by itself after its duration. */
  autoHide: boolean;
  opacity: number;
};

export type ToastOptions = {
  /** Both are shown as they are: translated already. A kind of toast has its own for either. */
  title?: string;
  text?: string;
  /** Milliseconds; 5000 unless given. */
  duration?: number;
  /** The toast stays. */
  onPress?: () => void;
  /** After it has slid out, unless another toast took its place. */
  onClose?: () => void;
  config?: Partial<ToastConfig>;
  /** What a toast about the network tells. */
  isConnected?: boolean;
  /** In place of those of its kind. */
  icon?: ReactElement<object>;
  color?: 'default' | 'green' | 'red' | 'blue';
  testID?: string;
};

export const ToastType = { SUCCESS: 'success', ERROR: 'error', REPORT: 'report' } as const;
export type ToastType = (typeof ToastType)[keyof typeof ToastType];

/** The network has a toast of its own, which only the application itself shows. */
export type ExtendedToastType = ToastType | 'network';

type ToastImplementation = {
  success(options?: ToastOptions): void;
  error(options?: ToastOptions): void;
  byType(type: ExtendedToastType, options?: ToastOptions): void;
  hideError?(): void;
};

let implementation: ToastImplementation | undefined;

/**
 * Short messages over the current screen, for code that doesn't know how they look. Until `use` has
 * bound those who draw them, they are dropped. `Toast.error()` says that something went wrong.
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
  /** What has failed is being tried again, so it is no longer what the person has to know. */
  hideError() {
    implementation?.hideError?.();
  },
};
