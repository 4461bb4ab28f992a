import { useEffect, useEffectEvent } from 'react';
import { addLayer } from '../utils/layers';

/** For what lies above the screens. `close` is called when a link opens another screen. */
export const useLayer = (close: () => void) => {
  const leave = useEffectEvent(close);
  useEffect(() => addLayer(() => leave()), []);
};
