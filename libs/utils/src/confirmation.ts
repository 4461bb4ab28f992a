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
  /** The text of the cancel button. */
  buttonText?: string;
  type?: ConfirmationType;
};

export type Confirmation = [
  /** The component that calls the hook renders this element. */
  element: ReactNode,
  open: () => void,
  close: () => void,
  isOpen: boolean,
];

type UseConfirmation = (options: ConfirmationOptions) => Confirmation;

const doNothing = () => {};
let useImplementation: UseConfirmation = () => [null, doNothing, doNothing, false];

/**
 * Sets the implementation of `useConfirmation`. Called once, before the first component renders.
 */
export const initUseConfirmation = (implementation: UseConfirmation) => {
  useImplementation = implementation;
};

/**
 * Asks the user to confirm an action. The application provides the dialog with
 * `initUseConfirmation`.
 */
export const useConfirmation: UseConfirmation = (options) => useImplementation(options);
