/** `bitcoin:ADDRESS?amount=0.1`, as wallets write whom to pay; Ethereum adds a chain and a contract. */
const PAYMENT = /^([a-z]+):(?:\/\/)?(?:pay-)?([^@/?]+)(?:@\w+)?(\/transfer)?\/?(?:\?(.*))?$/i;
/** Here the name of the chain belongs to the address. */
const NAMED_ADDRESS = /^(bitcoincash|ecash)$/i;

/** The address in the QR code of a wallet; any other text stays as it is. */
export const readWalletAddress = (code: string): string => {
  const [, chain = '', address, isToken, details] = PAYMENT.exec(code.trim()) ?? [];
  if (!address) return code;
  // What stands in front is the contract of the token, and belongs to nobody.
  if (isToken) return new URLSearchParams(details).get('address') ?? code;
  return NAMED_ADDRESS.test(chain) ? `${chain}:${address}` : address;
};
