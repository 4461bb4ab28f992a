import { useEffect, useState } from 'react';
import { useNavigation } from '../../navigation/use-navigation';

/** Whether the tab of this screen was pressed twice within the given time in milliseconds. */
export const useDoubleTap = (delay = 1000) => {
  const { getParent } = useNavigation();
  const [isDouble, setDouble] = useState(false);
  useEffect(() => {
    let last = 0;
    return getParent()?.addListener('tabPress' as never, () => {
      const now = Date.now();
      setDouble(now - last < delay);
      last = now;
    });
  }, [getParent, delay]);
  return isDouble;
};
