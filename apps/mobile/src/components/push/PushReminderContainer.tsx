import { type ComponentProps, type ComponentType, useSyncExternalStore } from 'react';
import type { PushReminderScreen } from './PushReminderScreen';
import { emitter, PushReminder, PushReminderEvent } from './push-reminder';
import { useShowSessionPushReminder } from './use-show-session-push-reminder';

/** Shows the invitation to allow push messages over whichever screen is open when it is time. */
export const PushReminderContainer = () => {
  useShowSessionPushReminder();
  // It may have been opened before anything could show it.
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

/** Its code runs when it is first needed. */
const LazyScreen = (props: ComponentProps<typeof PushReminderScreen>) => {
  const Screen: ComponentType<typeof props> = require('./PushReminderScreen').PushReminderScreen;
  return <Screen {...props} />;
};
