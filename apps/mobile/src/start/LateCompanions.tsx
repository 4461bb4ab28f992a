import { provideLaterTexts } from '@korvane/translations';
import { type ComponentType, useEffect, useState } from 'react';

/** A connection that is gone may be back by then. */
const RETRY_DELAY = 10_000;

/** The companions of the screens, fetched when the first of those stands. */
export const LateCompanions = () => {
  const [Companions, setCompanions] = useState<ComponentType>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isWanted = true;
    const load = () => {
      fetchCompanions().then(
        (component) => setCompanions(() => component),
        () => {
          if (isWanted) timer = setTimeout(load, RETRY_DELAY);
        },
      );
    };
    load();
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, []);
  return Companions && <Companions />;
};

const fetchCompanions = async () => {
  const [{ Companions }] = await Promise.all([import('./Companions'), provideLaterTexts()]);
  return Companions;
};
