import type { ConnectionFlow } from '@korvane/gql';
import { createContext, type ReactNode, use } from 'react';

type OpenbankingContextValue = {
  /** Closes the screens without a connection. */
  goBack: () => void;
  /**
   * Called when the connection is complete, with the flow if it isn't that of the screens. The result
   * is true after a success.
   */
  onFlowComplete: (flow?: ConnectionFlow) => unknown;
};

const defaultContext: OpenbankingContextValue = { goBack: () => {}, onFlowComplete: () => {} };

export const OpenbankingContext = createContext(defaultContext);

type Props = { value: Partial<OpenbankingContextValue>; children: ReactNode };

/** Provides the functions with which the screens of banks and brokers end. */
export const OpenbankingContextProvider = ({ value, children }: Props) => (
  <OpenbankingContext value={{ ...defaultContext, ...value }}>{children}</OpenbankingContext>
);

export const useOpenbankingContext = () => use(OpenbankingContext);

/** Returns the function that completes the flow. */
export const useConnectionSuccess = () => useOpenbankingContext().onFlowComplete;
