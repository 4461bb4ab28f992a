import { DefaultContent } from '../../controls/BottomSheet/DefaultContent';
import { useActivityControls } from './use-activity-controls';

/** The post's menu, with the dialogs that its entries open. */
export const ActivityControls = ({ screen }: { screen: string }) => {
  const [dialogs, options] = useActivityControls(screen);
  return (
    <>
      <DefaultContent options={options} />
      {dialogs}
    </>
  );
};
