import { WalletSlugByType } from '@korvane/connections';
import type { WalletType } from '@korvane/gql';
import type { ComponentProps } from 'react';
import { SelectOption } from '../../../controls/Select/SelectOption';
import { useImageBucketUri } from '../../../hooks/use-image-bucket-uri';

type Props = ComponentProps<typeof SelectOption> & { value?: WalletType };

/** An option with the logo of a blockchain. */
export const ListItemOption = ({ value, ...props }: Props) => {
  const uri = useImageBucketUri(value && WalletSlugByType[value], 'logo');
  return <SelectOption {...props} image={uri ? { uri } : undefined} />;
};
