import { useSyncExternalStore } from 'react';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { emitter, PushReminder, PushReminderEvent } from './push-reminder';
import { useShowSessionPushReminder } from './use-show-session-push-reminder';

const LazyScreen = makeLazyComponent(async () => {
  const { PushReminderScreen } = await import('./PushReminderScreen');
  return PushReminderScreen;
});

/** Shows the invitation to allow push messages over whichever screen is open when it is time. */
export const PushReminderContainer = () => {
  useShowSessionPushReminder();
  // The invitation may have been opened before anything could show it.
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
