import { ConnectionFlow } from '@korvane/gql';
import { createContext, type ReactNode, use, useState } from 'react';

/** What opens the import says about all of its screens. */
export type PortfolioImportParams = {
  flow?: ConnectionFlow;
  /** The portfolio that is filled, renewed or attached again; without one, a new one begins. */
  portfolioUUID?: string;
  isConnection?: boolean;
  isOnboarding?: boolean;
  /** The connection that is renewed. */
  connectionId?: number;
};

type GivenValue = PortfolioImportParams & {
  /** The source that was chosen. */
  slug?: string | null;
};

export type PortfolioImportContextValue = GivenValue & {
  flow: ConnectionFlow;
  isConnection: boolean;
  isOnboarding: boolean;
  /** Chooses another portfolio. */
  updateUuid: (uuid: string) => void;
};

export const defaultContext: PortfolioImportContextValue = {
  portfolioUUID: '',
  flow: ConnectionFlow.CREATE,
  updateUuid: () => {},
  isConnection: false,
  isOnboarding: false,
};

export const PortfolioImportContext = createContext(defaultContext);

type Props = { value: GivenValue; children: ReactNode };

export const PortfolioImportContextProvider = ({ value, children }: Props) => {
  const [given, setGiven] = useState(value.portfolioUUID);
  const [portfolioUUID, updateUuid] = useState(value.portfolioUUID);
  // Another one that is asked for counts; one that is no longer named stays.
  if (value.portfolioUUID !== given) {
    setGiven(value.portfolioUUID);
    if (value.portfolioUUID) updateUuid(value.portfolioUUID);
  }
  return (
    <PortfolioImportContext value={{ ...defaultContext, ...value, portfolioUUID, updateUuid }}>
      {children}
    </PortfolioImportContext>
  );
};

export const usePortfolioImportContext = () => use(PortfolioImportContext);
