import type { ReactNode } from 'react';
import { useKeyboard } from '../../../../hooks/use-keyboard';

type Props = { children: (isTyping: boolean) => ReactNode };

/** The screen itself ends above the keyboard. */
export const AboveKeyboard = ({ children }: Props) => children(useKeyboard().isOpen);
