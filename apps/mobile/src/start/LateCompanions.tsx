import { provideLaterTexts } from '@korvane/translations';
import { useAbortableEffect } from '@korvane/utils';
import { type ComponentType, useState } from 'react';

const RETRY_DELAY_MS = 10_000;

/** Loads `Companions` after the first screen is shown. */
export const LateCompanions = () => {
  const [Companions, setCompanions] = useState<ComponentType>();
  useAbortableEffect((signal) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const load = () => {
      fetchCompanions().then(
        (component) => setCompanions(() => component),
        () => {
          if (!signal.aborted) timer = setTimeout(load, RETRY_DELAY_MS);
        },
      );
    };
    load();
    return () => clearTimeout(timer);
  }, []);
  return Companions && <Companions />;
};

const fetchCompanions = async () => {
  const [{ Companions }] = await Promise.all([import('./Companions'), provideLaterTexts()]);
  return Companions;
};
