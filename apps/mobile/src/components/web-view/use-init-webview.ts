import { IS_IOS } from '@korvane/platform';
import { runAfterInteractions } from '@korvane/utils';
import { useEffect, useState } from 'react';

/** Whether a web view may begin: elsewhere than on iOS it would hold up the screen's way in. */
export const useInitWebview = () => {
  const [isReady, setIsReady] = useState(IS_IOS);
  useEffect(() => runAfterInteractions(() => setIsReady(true)), []);
  return isReady;
};
