import { Toast } from '@korvane/utils';
import { eventManager, type TypedToast } from './event-manager';

export const show = (options: TypedToast) => eventManager.emit('show', options);
export const hideToast = () => eventManager.emit('hide', undefined);

/**
 * Connects the `Toast` facade to the toasts drawn here. Called once, when the application starts.
 */
export const initToast = () =>
  Toast.use({
    success: (options) => show({ ...options, type: 'success' }),
    error: (options) => show({ ...options, type: 'error' }),
    byType: (type, options) => show({ ...options, type }),
    hideError: () => eventManager.emit('hide', 'error'),
  });
