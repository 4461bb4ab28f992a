import { DefaultContent } from '../../ui-kit/BottomSheet/DefaultContent';
import { useActivityControls } from './use-activity-controls';

/** What the reader may do with the post in the context, and the questions that this may lead to. */
export const ActivityControls = ({ screen }: { screen: string }) => {
  const [dialogs, options] = useActivityControls(screen);
  return (
    <>
      <DefaultContent options={options} />
      {dialogs}
    </>
  );
};
