import { useState } from 'react';
import type { Nullish } from '../nullish';

/** The address of an image until it has failed to load, then nothing; another address is tried again. */
export const useSafeImageSrc = (address: string | Nullish) => {
  const [failed, setFailed] = useState<string | Nullish>();
  return {
    src: address && address !== failed ? address : '',
    onError: () => setFailed(address),
  };
};
