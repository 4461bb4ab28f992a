import { DashboardFields, useDashboard, useSharedDashboardViewsCount } from '@korvane/portfolio';
import { Button } from '@korvane/ui-kit';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';

/** How often a shared portfolio was looked at. */
export const ViewsCount = ({ uuid }: { uuid: string }) => {
  const { count, loading } = useSharedDashboardViewsCount({ code: uuid });
  const isGone = useDashboard(uuid, DashboardFields.GONE);
  if (loading || isGone) return null;
  // As a number, none would not be drawn.
  const text = String(count);
  return (
    <Button iconStart={<EyeOutlined />} noop type="plaintext">
      {text}
    </Button>
  );
};
