import { ConnectionType, WalletType } from '@korvane/gql';
import { useQuery } from '@korvane/query';
import { useDebouncedValue } from '@korvane/utils';
import { useState } from 'react';
import { type BaseFlowOptions, useBaseFlow } from '../connections/use-base-flow';
import { CHECK_WALLET_ADDRESS, CREATE_WALLET_CONNECTION } from './documents';
import { getDashboardName, WALLET_NAMES, type WalletInput } from './wallet-names';

type FlowOptions = { onComplete?: () => unknown; options?: BaseFlowOptions };
type Chain = WalletType | '';

const OPTIONS = Object.values(WalletType).map((value) => ({ value, text: WALLET_NAMES[value] }));

export const useBaseWalletsFlow = ({ onComplete, options }: FlowOptions = {}) => {
  const { processing, createConnection } = useBaseFlow(
    {
      ...options,
      mutation: CREATE_WALLET_CONNECTION,
      connection_type: ConnectionType.WALLET,
    },
    onComplete,
  );
  const start = (wallet: WalletInput) => {
    const { wallet_address, wallet_type } = wallet;
    const dashboard_name = getDashboardName(wallet);
    return createConnection({ payload: { dashboard_name, wallet_address, wallet_type } });
  };
  return { start, processing };
};

/** Finds the blockchain of an address. */
export const useCheckWalletAddress = (
  walletAddress: string,
  onCompleted?: (chain: Chain) => void,
  onError?: (error: unknown) => void,
): [chain: Chain, isChecking: boolean] => {
  const { data, loading } = useQuery(CHECK_WALLET_ADDRESS, {
    variables: { walletAddress },
    skip: !walletAddress,
    onCompleted: (answer) => onCompleted?.(answer?.address?.wallet_type ?? ''),
    onError,
  });
  return [data?.address?.wallet_type ?? '', loading];
};

/** The state of the form that connects a wallet. */
export const useWalletsFlow = ({
  onComplete,
  slug,
  options,
}: FlowOptions & { slug?: string | null } = {}) => {
  const [address, setTypedAddress] = useState('');
  const [chosen, setChosen] = useState<Chain>('');
  const [isUnknown, setIsUnknown] = useState(false);
  const settled = useDebouncedValue(address);
  const { start, processing } = useBaseWalletsFlow({ onComplete, options: { ...options, slug } });

  const [detected, isChecking] = useCheckWalletAddress(
    settled,
    (found) => setIsUnknown(!found),
    () => setIsUnknown(true),
  );
  // While the address changes or is being checked, `detected` belongs to the previous one.
  const isCurrent = address === settled && !isChecking;
  const walletType = chosen || (isCurrent ? detected : '');

  const setAddress = (text: string) => {
    setTypedAddress(text);
    setChosen('');
    if (!text) setIsUnknown(false);
  };
  const validations = {
    address: isUnknown && settled !== '',
    type: Boolean(detected && walletType && detected !== walletType),
  };
  return {
    address,
    setAddress,
    walletType,
    setWalletType: setChosen,
    options: OPTIONS,
    validations,
    errors: [
      { isShown: validations.type, i18nKey: 'portfolio_import:wallets_validation_type' as const },
      {
        isShown: validations.address,
        i18nKey: 'portfolio_import:wallets_validation_address' as const,
        isAddressError: true,
      },
    ].filter(({ isShown }) => isShown),
    walletTypeShown: settled !== '' && !validations.address && !isChecking,
    submitDisabled: processing || !address || !walletType,
    processing,
    onSubmit: () => {
      if (!walletType || !slug) return;
      return start({ wallet_address: address.trim(), wallet_type: walletType, slug });
    },
  };
};
