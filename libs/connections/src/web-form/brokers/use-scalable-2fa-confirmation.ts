import { TwoFaStatus } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { type TextKey, useTranslation } from '@korvane/translations';
import { Toast, useAbortableEffect } from '@korvane/utils';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScalableAnalytics } from '../analytics';
import { VALIDATE_2FA_SCALABLE } from '../documents/logins';
import { useWebFormContext } from '../web-form-context';
import type { ScalableConnection, SecondFactor } from './scalable';

/** Milliseconds between an answer and the next request. */
export const POLLING_TIMEOUT = 3000;

const DENIED = 'portfolio_import:import_via_api_scalable_2fa_deny_error';
const TOO_LATE = 'portfolio_import:import_via_api_scalable_2fa_timeout_error';
const FAILED = 'validations:standard_error';

type Options = {
  onSuccess(connection: ScalableConnection): void;
  onBackToFirstStep(): void;
  firstStepResult: SecondFactor;
};

/**
 * Waits until the user confirms the login in the broker's application. Otherwise it returns to the
 * first step.
 */
export const useScalable2FaConfirmation = ({
  onSuccess,
  onBackToFirstStep,
  firstStepResult: { timeout },
}: Options) => {
  const { t } = useTranslation();
  const { uuid } = useWebFormContext();
  const queryClient = useQueryClient();
  const counter = useSeconds(timeout);
  const isOver = counter > timeout;
  const isWaitingRef = useRef(false);
  useEffect(() => {
    isWaitingRef.current = true;
    return () => {
      isWaitingRef.current = false;
    };
  }, []);

  const giveUp = useEffectEvent((message: TextKey) => {
    if (!isWaitingRef.current) return;
    isWaitingRef.current = false;
    Toast.error({ text: t(message) });
    onBackToFirstStep();
  });

  /** Resolves to whether to continue polling. A late confirmation is accepted too. */
  const ask = useEffectEvent(async () => {
    const { status, connection = null } = await fetchStatus(queryClient, uuid);
    if (status === TwoFaStatus.PENDING) return true;
    if (status === TwoFaStatus.SUCCESS) onSuccess(connection);
    else if (status === TwoFaStatus.DENY) {
      ScalableAnalytics.secondFactorDeny();
      giveUp(DENIED);
    } else if (status) {
      ScalableAnalytics.secondFactorTimeout();
      giveUp(TOO_LATE);
    } else giveUp(FAILED);
    return false;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: polling starts again for another web form.
  useAbortableEffect(
    (signal) => {
      if (isOver) return giveUp(TOO_LATE);
      let timer: ReturnType<typeof setTimeout>;
      const poll = async () => {
        const isPending = await ask();
        if (isPending && !signal.aborted) timer = setTimeout(poll, POLLING_TIMEOUT);
      };
      poll();
      return () => clearTimeout(timer);
    },
    [isOver, uuid],
  );

  return { timeout, counter };
};

type Confirmation = { status?: TwoFaStatus; connection?: ScalableConnection };

const fetchStatus = async (
  queryClient: ReturnType<typeof useQueryClient>,
  uuid: string,
): Promise<Confirmation> => {
  try {
    const variables = { payload: { uuid } };
    const { data } = await queryClient.mutate(VALIDATE_2FA_SCALABLE, { variables });
    return data?.validate2FAScalable ?? {};
  } catch (error) {
    ScalableAnalytics.brokerError(String(error));
    return {};
  }
};

/** Seconds since the component was mounted. Stops after `most` + 1. */
const useSeconds = (most: number) => {
  const [seconds, setSeconds] = useState(0);
  const isOver = seconds > most;
  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(() => setSeconds((count) => count + 1), 1000);
    return () => clearInterval(timer);
  }, [isOver]);
  return seconds;
};
