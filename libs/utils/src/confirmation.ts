import type { ReactNode } from 'react';

export const ConfirmationType = {
  BLOCKING: 'BLOCKING',
  MODERATOR: 'moderator',
  DEFAULT: 'default',
} as const;
export type ConfirmationType = (typeof ConfirmationType)[keyof typeof ConfirmationType];

/** A translation whose values are shown in bold. */
type TranslatedQuestion = { i18nKey: string; values?: Record<string, unknown> };

export type ConfirmationOptions = {
  accept?: () => void;
  cancel?: () => void;
  title?: string;
  text?: string | (() => TranslatedQuestion);
  acceptButtonText?: string;
  /** What the button says that backs out. */
  buttonText?: string;
  type?: ConfirmationType;
};

export type Confirmation = [
  /** Goes where the confirmation belongs. */
  element: ReactNode,
  open: () => void,
  close: () => void,
  isOpen: boolean,
];

type UseConfirmation = (options: ConfirmationOptions) => Confirmation;

const doNothing = () => {};
let useImplementation: UseConfirmation = () => [null, doNothing, doNothing, false];

/** Tells how questions are shown; once, before the first component renders. */
export const initUseConfirmation = (implementation: UseConfirmation) => {
  useImplementation = implementation;
};

/** Asks before something is done that can't be taken back, without knowing how the question looks. */
export const useConfirmation: UseConfirmation = (options) => useImplementation(options);
