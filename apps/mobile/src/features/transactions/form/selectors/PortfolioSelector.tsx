import { useDashboardsWithoutAggregated } from '@korvane/portfolio';
import { useMountEffect } from '@korvane/utils';
import { useWindowDimensions } from 'react-native';
import { useDashboardUUID } from '../../../../components/transactions/use-dashboard-uuid';
import { FramedPreview } from '../../../../controls/Select/FramedPreview';
import { Select } from '../../../../controls/Select/Select';
import { useDashboardTitle } from '../../../../hooks/use-dashboard-title';
import { useTransactionFormContext } from '../model/form-context';
import type { ChangeHandler } from '../model/types';

type Props = {
  /** The ID of the portfolio. */
  value?: number;
  onChange: ChangeHandler;
  name: string;
  label?: string;
  placeholder?: string;
  error?: string;
  disabled?: boolean;
};

/** Selects the portfolio for all tabs of the form. */
export const PortfolioSelector = ({
  value,
  onChange,
  name,
  label,
  placeholder,
  error,
  disabled,
}: Props) => {
  const { setCurrentUUID } = useTransactionFormContext();
  const getUUID = useDashboardUUID();
  const getTitle = useDashboardTitle();
  const dashboards = useDashboardsWithoutAggregated();
  const { height } = useWindowDimensions();

  useMountEffect(() => {
    const uuid = getUUID(value);
    if (uuid) setCurrentUUID(uuid);
  });

  const choose = (text: string) => {
    const id = Number(text);
    setCurrentUUID(getUUID(id) ?? null);
    onChange(id, name);
  };
  return (
    <Select
      PreviewComponent={FramedPreview}
      disabled={disabled}
      error={error}
      helper={placeholder}
      label={label}
      listStyle={{ maxHeight: height * 0.6 }}
      name={name}
      onChange={choose}
      options={dashboards.map((dashboard) => ({
        text: getTitle(dashboard),
        value: String(dashboard.id),
      }))}
      placeholder={placeholder}
      required
      value={value ? String(value) : null}
    />
  );
};
