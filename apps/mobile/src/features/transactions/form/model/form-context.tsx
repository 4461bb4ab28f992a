import { createContext, type ReactNode, useContext, useState } from 'react';

interface TransactionFormContextValue {
  /** The key of the form's route. */
  routeKey?: string;
  /** Whether a transaction is being saved. */
  isSubmitting: boolean;
  setIsSubmitting: (isSubmitting: boolean) => void;
  /** Whether the opened transaction is being deleted. */
  isDeleting: boolean;
  setIsDeleting: (isDeleting: boolean) => void;
  /** The portfolio to which all tabs add; null until the first transaction creates one. */
  currentUUID: string | null;
  setCurrentUUID: (uuid: string | null) => void;
}

export const TransactionFormContext = createContext<TransactionFormContextValue>({
  isSubmitting: false,
  setIsSubmitting: () => null,
  isDeleting: false,
  setIsDeleting: () => null,
  currentUUID: null,
  setCurrentUUID: () => null,
});

export const useTransactionFormContext = () => useContext(TransactionFormContext);

type Props = {
  portfolioUUID: string | null | undefined;
  routeKey?: string;
  children: ReactNode;
};

/** Holds the state that the screens and tabs of the form share. */
export const TransactionFormProvider = ({ portfolioUUID, routeKey, children }: Props) => {
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  const [currentUUID, setCurrentUUID] = useState(portfolioUUID ?? null);
  const value = {
    routeKey,
    isSubmitting,
    setIsSubmitting,
    isDeleting,
    setIsDeleting,
    currentUUID,
    setCurrentUUID,
  };
  return <TransactionFormContext value={value}>{children}</TransactionFormContext>;
};
