import { createContext, type ReactNode, use } from 'react';

type OpenbankingContextValue = {
  /** Leaves without having connected anything. */
  goBack: () => void;
  /** What completion means is known to whoever opened the screens. */
  onFlowComplete: () => unknown;
};

const defaultContext: OpenbankingContextValue = { goBack: () => {}, onFlowComplete: () => {} };

export const OpenbankingContext = createContext(defaultContext);

type Props = { value: Partial<OpenbankingContextValue>; children: ReactNode };

/** Tells the pages of banks and brokers how to leave and how to finish. */
export const OpenbankingContextProvider = ({ value, children }: Props) => (
  <OpenbankingContext value={{ ...defaultContext, ...value }}>{children}</OpenbankingContext>
);

export const useOpenbankingContext = () => use(OpenbankingContext);

/** Gives the function that completes the flow in which a form was opened. */
export const useConnectionSuccess = () => useOpenbankingContext().onFlowComplete;
