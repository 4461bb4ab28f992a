import { initUseConfirmation } from '@korvane/utils';
import { useConfirmation } from './use-confirmation';

/** Lets every library ask for a confirmation. */
export const initConfirmation = () => initUseConfirmation(useConfirmation);
