import {
  EventEmitter,
  type ExtendedToastType,
  type ToastConfig,
  type ToastOptions,
} from '@korvane/utils';

export type TypedToast = ToastOptions & { type?: ExtendedToastType };

/** A toast with everything that its caller left open. */
export type ShownToast = ToastOptions & {
  type: ExtendedToastType;
  duration: number;
  config: ToastConfig;
};

/** Brings toasts from wherever they are raised to the one place that draws them. */
export const eventManager = new EventEmitter<{
  show: TypedToast;
  /** Only one of this kind, if any is named. */
  hide: ExtendedToastType | undefined;
}>();
