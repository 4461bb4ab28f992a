import {
  EventEmitter,
  type ExtendedToastType,
  type ToastConfig,
  type ToastOptions,
} from '@korvane/utils';

export type TypedToast = ToastOptions & { type?: ExtendedToastType };

/** A toast with all its options set. */
export type ShownToast = ToastOptions & {
  type: ExtendedToastType;
  duration: number;
  config: ToastConfig;
};

/** Passes toasts from the `Toast` facade to the component that draws them. */
export const eventManager = new EventEmitter<{
  show: TypedToast;
  /** Hides the toast only if it has this type. Without a type, it hides any toast. */
  hide: ExtendedToastType | undefined;
}>();
