import { IS_IOS } from '@korvane/platform';
import { runAfterInteractions } from '@korvane/utils';
import { useEffect, useState } from 'react';

/** Whether the web view may load. Except on iOS, it waits until the screen has opened. */
export const useInitWebview = () => {
  const [isReady, setIsReady] = useState(IS_IOS);
  useEffect(() => runAfterInteractions(() => setIsReady(true)), []);
  return isReady;
};
