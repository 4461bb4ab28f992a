import { provideLaterTexts } from '@korvane/translations';
import { useAbortableEffect } from '@korvane/utils';
import { type ComponentType, useState } from 'react';

/** A connection that is gone may be back by then. */
const RETRY_DELAY = 10_000;

/** The companions of the screens, fetched when the first of those stands. */
export const LateCompanions = () => {
  const [Companions, setCompanions] = useState<ComponentType>();
  useAbortableEffect((signal) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const load = () => {
      fetchCompanions().then(
        (component) => setCompanions(() => component),
        () => {
          if (!signal.aborted) timer = setTimeout(load, RETRY_DELAY);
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
