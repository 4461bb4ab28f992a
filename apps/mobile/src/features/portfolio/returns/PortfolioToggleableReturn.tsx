import { usePortfolioContext } from '@korvane/portfolio';
import {
  BaseToggleableReturn,
  type BaseToggleableReturnProps,
} from '../../../components/returns/BaseToggleableReturn';
import { useSetReturnType } from '../../../components/returns/use-set-return-type';

type Props = Omit<BaseToggleableReturnProps, 'onChange' | 'returnType'>;

/** A return in a list. A press switches all returns between amount and percentage. */
export const PortfolioToggleableReturn = (props: Props) => {
  const { covered, returnType } = usePortfolioContext();
  return (
    <BaseToggleableReturn
      {...props}
      disabled={covered}
      onChange={useSetReturnType()}
      returnType={returnType}
      sensitive
    />
  );
};
