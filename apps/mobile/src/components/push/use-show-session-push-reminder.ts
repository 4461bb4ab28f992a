import { Logger, useFeatureFlagConstantVariant } from '@korvane/utils';
import { useEffect } from 'react';
import { useAppOpens } from '../../store/selectors/tracking';
import { PushActivationSource } from './activation-source';
import { requestedNotificationPermission } from './permission';
import { PushReminder } from './push-reminder';
import { register } from './registration';

const FALLBACK = { triggerOnSession: 5 };
const ASK_DELAY_MS = 1000;

/**
 * Opens the system's dialog when the application has been started a certain number of times, unless
 * an invitation has already been shown.
 */
export const useShowSessionPushReminder = () => {
  const opens = useAppOpens();
  const constant = useFeatureFlagConstantVariant('push_prompt_session_trigger_constant', FALLBACK);
  const isTime = opens === constant?.triggerOnSession;
  useEffect(() => {
    if (!isTime) return;
    // Delayed, because `opens` is the number of the previous start until this one is counted.
    const timer = setTimeout(() => ask().catch(Logger.error), ASK_DELAY_MS);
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
