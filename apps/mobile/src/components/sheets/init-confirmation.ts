import { initUseConfirmation } from '@korvane/utils';
import { useConfirmation } from './use-confirmation';

/** Lets packages in `libs` ask for a confirmation. */
export const initConfirmation = () => initUseConfirmation(useConfirmation);
