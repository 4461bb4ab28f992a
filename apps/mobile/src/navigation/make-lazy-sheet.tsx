import { type ComponentType, type ReactNode, useState } from 'react';
import { makeLazyComponent } from './make-lazy-component';

/**
 * For a sheet that many pages have and few people open. Its code comes in a quiet moment after the
 * screen; each is made when it is first opened, and kept then.
 */
export const makeLazySheet = <Props extends { open: boolean }>(
  load: () => Promise<ComponentType<Props>>,
) => {
  const Sheet = makeLazyComponent(load);
  return (props: Props) => (
    <OnceOpened open={props.open}>
      <Sheet {...props} />
    </OnceOpened>
  );
};

const OnceOpened = ({ open, children }: { open: boolean; children: ReactNode }) => {
  const [isNeeded, setNeeded] = useState(open);
  if (open && !isNeeded) setNeeded(true);
  return isNeeded && children;
};
