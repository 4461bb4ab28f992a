import { ConnectionFlow } from '@korvane/gql';
import { createContext, type ReactNode, use, useState } from 'react';

/** Parameters of all screens of an import. */
export type PortfolioImportParams = {
  flow?: ConnectionFlow;
  /** The portfolio that gets the data. Without it, a new one is created. */
  portfolioUUID?: string;
  isConnection?: boolean;
  isOnboarding?: boolean;
  /** The id of the connection that is renewed. */
  connectionId?: number;
};

type GivenValue = PortfolioImportParams & {
  /** The selected provider. */
  slug?: string | null;
};

export type PortfolioImportContextValue = GivenValue & {
  flow: ConnectionFlow;
  isConnection: boolean;
  isOnboarding: boolean;
  /** Selects another portfolio. */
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
  // Takes over a new portfolio from the parameters. If they no longer contain one, the last one
  // stays.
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
