import { useSyncExternalStore } from 'react';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { emitter, PushReminder, PushReminderEvent } from './push-reminder';
import { useShowSessionPushReminder } from './use-show-session-push-reminder';

const LazyScreen = makeLazyComponent(async () => {
  const { PushReminderScreen } = await import('./PushReminderScreen');
  return PushReminderScreen;
});

/** Shows the invitation to allow push messages above the current screen. */
export const PushReminderContainer = () => {
  useShowSessionPushReminder();
  // A store, because the invitation may have been opened before this component was mounted.
  const config = useSyncExternalStore(subscribe, getConfig, getConfig);
  return config && <LazyScreen config={config} onClose={closeReminder} />;
};

const subscribe = (onChange: () => void) => {
  emitter.on(PushReminderEvent.OPEN, onChange);
  emitter.on(PushReminderEvent.CLOSE, onChange);
  return () => {
    emitter.off(PushReminderEvent.OPEN, onChange);
    emitter.off(PushReminderEvent.CLOSE, onChange);
  };
};
const getConfig = () => PushReminder.instance().config;
const closeReminder = () => PushReminder.instance().close();
