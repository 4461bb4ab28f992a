export interface Bank {
  slug: string;
  name: string;
  /** Users connect a branch, not the whole bank. */
  branches: { id: number; bic: string }[];
  /** The form isn't ready immediately. */
  isSlow?: boolean;
}

/** Banks that can be connected through open banking. Their BICs are invented. */
export const BANKS: Bank[] = [
  { slug: 'comdirect', name: 'Comdirect', branches: [{ id: 101, bic: 'COMXDEHHXXX' }] },
  {
    slug: 'consorsbank',
    name: 'Consorsbank',
    branches: [{ id: 111, bic: 'CONXDENNXXX' }],
    isSlow: true,
  },
  { slug: 'dkb', name: 'DKB', branches: [{ id: 121, bic: 'DKBXDEBBXXX' }] },
  { slug: 'ing', name: 'ING', branches: [{ id: 131, bic: 'INGXDEFFXXX' }] },
  {
    slug: 'sparkasse',
    name: 'Sparkasse',
    branches: [
      { id: 141, bic: 'SPKXDEBB001' },
      { id: 142, bic: 'SPKXDEHH002' },
      { id: 143, bic: 'SPKXDEMM003' },
    ],
  },
];

export function findBank(id: number): (Bank & { bic: string }) | undefined {
  for (const bank of BANKS) {
    const branch = bank.branches.find((other) => other.id === id);
    if (branch) {
      return { ...bank, bic: branch.bic };
    }
  }
  return undefined;
}
