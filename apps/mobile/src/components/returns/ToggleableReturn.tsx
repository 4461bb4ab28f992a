import { useReturnType } from '../../store/selectors/settings';
import { BaseToggleableReturn, type BaseToggleableReturnProps } from './BaseToggleableReturn';
import { useSetReturnType } from './use-set-return-type';

export type ToggleableReturnProps = Omit<BaseToggleableReturnProps, 'returnType'> &
  Partial<Pick<BaseToggleableReturnProps, 'returnType'>>;

/** Shows the return as chosen in the settings. A press changes the setting for all returns. */
export const ToggleableReturn = (props: ToggleableReturnProps) => (
  <BaseToggleableReturn onChange={useSetReturnType()} returnType={useReturnType()} {...props} />
);
