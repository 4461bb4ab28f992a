import { type PhotoAccess, photoLibrary } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { EVERY_RETURN, useForegroundTransition } from '../../hooks/use-foreground-transition';

interface Answer {
  access?: PhotoAccess;
  version: number;
}

/**
 * The access to the photos. The user is asked at most once. After each return to the application
 * the access is checked again, because it may have been changed in the system's settings.
 */
export const usePhotoAccess = (): Answer => {
  const [answer, setAnswer] = useState<Answer>({ version: 0 });
  const isAsked = useRef(false);
  const update = useEffectEvent(async () => {
    const canAsk = !isAsked.current;
    isAsked.current = true;
    const access = await photoLibrary.getAccess(canAsk).catch((error: unknown): PhotoAccess => {
      Logger.error(error);
      return 'none';
    });
    setAnswer(({ version }) => ({ access, version: version + 1 }));
  });
  useEffect(() => void update(), []);
  const isAllowed = answer.access === 'all' || answer.access === 'partial';
  // Without access, older versions of Android end the application when a photo is added.
  useEffect(() => (isAllowed ? photoLibrary.watch(() => void update()) : undefined), [isAllowed]);
  const [returns, setReturns] = useState(0);
  useForegroundTransition(() => setReturns(returns + 1), EVERY_RETURN);
  useEffect(() => {
    if (returns > 0) void update();
  }, [returns]);
  return answer;
};
