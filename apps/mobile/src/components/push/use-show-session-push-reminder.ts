import { Logger, useFeatureFlagConstantVariant } from '@korvane/utils';
import { useEffect } from 'react';
import { useAppOpens } from '../../store/selectors/tracking';
import { PushActivationSource } from './activation-source';
import { requestedNotificationPermission } from './permission';
import { PushReminder } from './push-reminder';
import { register } from './registration';

const FALLBACK = { triggerOnSession: 5 };
const DELAY = 1000;

/** At a certain visit the system itself asks, unless somebody has been invited already. */
export const useShowSessionPushReminder = () => {
  const opens = useAppOpens();
  const constant = useFeatureFlagConstantVariant('push_prompt_session_trigger_constant', FALLBACK);
  const isTime = opens === constant?.triggerOnSession;
  useEffect(() => {
    if (!isTime) return;
    // The next start begins with the same number, before it is counted itself.
    const timer = setTimeout(() => ask().catch(Logger.error), DELAY);
    return () => clearTimeout(timer);
  }, [isTime]);
};

const ask = async () => {
  const isSettled = await requestedNotificationPermission();
  const reminder = PushReminder.instance();
  if (isSettled || reminder.disabled) return;
  reminder.disable();
  await register({ source: PushActivationSource.SESSION });
};
