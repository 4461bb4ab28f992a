import { type ComponentType, type ReactNode, useState } from 'react';
import { makeLazyComponent } from './make-lazy-component';

/**
 * For a sheet that many screens have and few users open. Its code is fetched after the screen has
 * opened. The sheet is mounted when it is first opened, and stays mounted.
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
