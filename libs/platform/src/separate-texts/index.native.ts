import type { ReactNode } from 'react';

/** Phones don't translate what an application draws. */
export const separateTexts = (children: ReactNode, _isWhole?: boolean) => children;
