import { renewInstruments, useNewDay } from '@korvane/instruments';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useIsOnline } from '../../hooks/use-is-online';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';

/** Asks anew for what is shown of an instrument, after a long absence and on a new day. */
export const useRenewedInstrument = (symbol: string) => {
  const client = useQueryClient();
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();
  const renew = () => void renewInstruments(client, symbol).catch(Logger.error);
  useRefetchFromBackground(renew);
  useNewDay(renew, { isPossible: isFocused && isOnline });
};
