import { useSharedDashboardViewsCount } from '@korvane/portfolio';
import { Button } from '@korvane/ui-kit';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';

/** How often a shared portfolio was looked at. */
export const ViewsCount = ({ uuid }: { uuid: string }) => {
  const { count, loading } = useSharedDashboardViewsCount({ code: uuid });
  if (loading) return null;
  // As a number, none would not be drawn.
  const text = String(count);
  return (
    <Button iconStart={<EyeOutlined />} noop type="plaintext">
      {text}
    </Button>
  );
};
