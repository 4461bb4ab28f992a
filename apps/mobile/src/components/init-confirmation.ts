import { type Confirmation, type ConfirmationOptions, initUseConfirmation } from '@korvane/utils';

/** Lets every library ask for a confirmation; the code of the sheet runs with the first of them. */
export const initConfirmation = () =>
  initUseConfirmation(
    (options: ConfirmationOptions): Confirmation =>
      require('./use-confirmation').useConfirmation(options),
  );
