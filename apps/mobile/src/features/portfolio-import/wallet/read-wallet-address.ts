/** A payment link such as `bitcoin:ADDRESS?amount=0.1`. Ethereum adds a chain and a contract. */
const PAYMENT = /^([a-z]+):(?:\/\/)?(?:pay-)?([^@/?]+)(?:@\w+)?(\/transfer)?\/?(?:\?(.*))?$/i;
/** In these networks, the prefix is a part of the address. */
const NAMED_ADDRESS = /^(bitcoincash|ecash)$/i;

/** Returns the address in a wallet's QR code. Any other text is returned unchanged. */
export const readWalletAddress = (code: string): string => {
  const [, chain = '', address, isToken, details] = PAYMENT.exec(code.trim()) ?? [];
  if (!address) return code;
  // For a token, the first address is that of its contract, not of the wallet.
  if (isToken) return new URLSearchParams(details).get('address') ?? code;
  return NAMED_ADDRESS.test(chain) ? `${chain}:${address}` : address;
};
