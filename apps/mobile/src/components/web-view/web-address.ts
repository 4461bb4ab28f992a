import { readUrl } from '@korvane/utils';

/** Other schemes could run a script, read a file or open another application. */
export const isWebAddress = (address: string) => /^https?:$/.test(readUrl(address)?.protocol ?? '');
