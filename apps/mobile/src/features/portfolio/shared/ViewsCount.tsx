import { DashboardFields, useDashboard, useSharedDashboardViewsCount } from '@korvane/portfolio';
import { Button } from '@korvane/ui-kit';
import { EyeOutlined } from '@korvane/ui-kit/icons/EyeOutlined';

/** Shows how often a shared portfolio was viewed. */
export const ViewsCount = ({ uuid }: { uuid: string }) => {
  const { count, loading } = useSharedDashboardViewsCount({ code: uuid });
  const isGone = useDashboard(uuid, DashboardFields.GONE);
  if (loading || isGone) return null;
  // As text, because the button doesn't render the number 0.
  const text = String(count);
  return (
    <Button iconStart={<EyeOutlined />} noop type="plaintext">
      {text}
    </Button>
  );
};
