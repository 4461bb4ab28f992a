import { readWalletAddress } from './read-wallet-address';

test.each([
  ['bc1qxyz', 'bc1qxyz'],
  ['bitcoin:bc1qxyz?amount=0.1&label=Rent', 'bc1qxyz'],
  ['BITCOIN:BC1QXYZ', 'BC1QXYZ'],
  ['litecoin://ltc1qxyz', 'ltc1qxyz'],
  ['bitcoincash:qxyz?amount=1', 'bitcoincash:qxyz'],
  ['ethereum:pay-0xAbc@1?value=1e18', '0xAbc'],
  ['ethereum:0xContract@1/transfer?address=0xAbc&uint256=1', '0xAbc'],
  ['Not an address: 7', 'Not an address: 7'],
])('reads %s as %s', (code, address) => {
  expect(readWalletAddress(code)).toBe(address);
});
