import { WalletType } from '@korvane/gql';
import { delayAnswers } from '@korvane/testing';
import { setUpApi } from '@korvane/testing/client';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useWalletsFlow } from './use-wallets-flow';

test('a wallet is connected with the blockchain that was chosen, or that belongs to its address', async () => {
  const { answer, waiting } = delayAnswers();
  const { wrapper } = setUpApi(answer);
  const { result } = renderHook(() => useWalletsFlow({ slug: 'metamask' }), { wrapper });
  const answerCheck = async (count: number, wallet_type: WalletType) => {
    await waitFor(() => expect(waiting).toHaveLength(count));
    const address = { __typename: 'WalletAddress', wallet_type };
    await act(async () => waiting[count - 1]?.answer({ data: { address } }));
  };
  act(() => result.current.setAddress('first'));
  await answerCheck(1, WalletType.BITCOIN);
  await waitFor(() => expect(result.current.walletType).toBe(WalletType.BITCOIN));

  act(() => result.current.setAddress('second'));
  expect(result.current).toMatchObject({ submitDisabled: true, walletType: '' });
  await answerCheck(2, WalletType.ETHEREUM);
  await waitFor(() => expect(result.current.walletType).toBe(WalletType.ETHEREUM));
  act(() => result.current.setWalletType(WalletType.DOGECOIN));
  expect(result.current.walletType).toBe(WalletType.DOGECOIN);

  act(() => void result.current.onSubmit());
  await waitFor(() => expect(waiting).toHaveLength(3));
  expect(waiting[2]?.request.variables.payload).toMatchObject({
    wallet_address: 'second',
    wallet_type: WalletType.DOGECOIN,
  });
});
