import { useState } from 'react';
import type { Nullish } from '../nullish';

/** Returns the address of an image, or an empty text after this address has failed to load. */
export const useSafeImageSrc = (address: string | Nullish) => {
  const [failed, setFailed] = useState<string | Nullish>();
  return {
    src: address && address !== failed ? address : '',
    onError: () => setFailed(address),
  };
};
