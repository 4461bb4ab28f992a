import { type ComponentProps, type ComponentType, useEffect, useState } from 'react';
import type { PushReminderScreen } from './PushReminderScreen';
import { emitter, PushReminder, type PushReminderConfig, PushReminderEvent } from './push-reminder';
import { useShowSessionPushReminder } from './use-show-session-push-reminder';

/** Shows the invitation to allow push messages over whichever screen is open when it is time. */
export const PushReminderContainer = () => {
  const [config, setConfig] = useState<PushReminderConfig>();
  useShowSessionPushReminder();
  useEffect(() => {
    const close = (closed: PushReminderConfig | null) => {
      closed?.onClose?.();
      setConfig(undefined);
    };
    emitter.on(PushReminderEvent.OPEN, setConfig);
    emitter.on(PushReminderEvent.CLOSE, close);
    return () => {
      emitter.off(PushReminderEvent.OPEN, setConfig);
      emitter.off(PushReminderEvent.CLOSE, close);
    };
  }, []);
  return config && <LazyScreen config={config} onClose={closeReminder} />;
};

const closeReminder = () => PushReminder.instance().close();

/** Its code runs when it is first needed. */
const LazyScreen = (props: ComponentProps<typeof PushReminderScreen>) => {
  const Screen: ComponentType<typeof props> = require('./PushReminderScreen').PushReminderScreen;
  return <Screen {...props} />;
};
