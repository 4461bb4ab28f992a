import { ImportOptionBadge } from '@korvane/connections';
import { FeatureType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import type { SvgContainerProps } from '@korvane/ui-kit';
import { BankOutlined } from '@korvane/ui-kit/icons/BankOutlined';
import { CodeOutlined } from '@korvane/ui-kit/icons/CodeOutlined';
import { FileTextOutlined } from '@korvane/ui-kit/icons/FileTextOutlined';
import { HandOutlined } from '@korvane/ui-kit/icons/HandOutlined';
import { TableOutlined } from '@korvane/ui-kit/icons/TableOutlined';
import { WalletOutlined } from '@korvane/ui-kit/icons/WalletOutlined';
import { mapValues } from 'es-toolkit/object';

type Look = {
  title: string;
  subtitle: string;
  icon: SvgContainerProps['children'];
  badge?: ImportOptionBadge;
  /** Where the source's provider has no way in at the moment. */
  disabledSubtitle?: string;
};

/** Texts by their keys among those of the import. */
const LOOKS: Record<FeatureType, Look> = {
  [FeatureType.OPENBANKING]: {
    title: 'import_via_api',
    subtitle: 'import_via_api_subtitle',
    disabledSubtitle: 'import_option_disabled',
    badge: ImportOptionBadge.FASTEST,
    icon: <BankOutlined />,
  },
  [FeatureType.API]: {
    title: 'import_via_api',
    subtitle: 'import_via_api_subtitle',
    badge: ImportOptionBadge.RECOMMENDED,
    icon: <CodeOutlined />,
  },
  [FeatureType.WALLET]: {
    title: 'public_address',
    subtitle: 'public_address_subtitle',
    badge: ImportOptionBadge.RECOMMENDED,
    icon: <WalletOutlined />,
  },
  [FeatureType.PDF]: {
    title: 'pdf_import',
    subtitle: 'import_via_pdf_subtitle',
    icon: <FileTextOutlined />,
  },
  [FeatureType.CSV]: {
    title: 'import_via_csv',
    subtitle: 'import_via_csv_subtitle',
    icon: <TableOutlined />,
  },
  [FeatureType.MANUAL]: {
    title: 'manual_transaction',
    subtitle: 'manual_transaction_subtitle',
    icon: <HandOutlined />,
  },
  [FeatureType.PLAID]: {
    title: 'import_via_plaid_title',
    subtitle: 'import_via_plaid_subtitle',
    icon: <BankOutlined />,
  },
  [FeatureType.FLANKS]: {
    title: 'import_via_flanks_title',
    subtitle: 'import_via_flanks_subtitle',
    icon: <BankOutlined />,
  },
};

/** How each way of importing presents itself. */
export const useOptions = (): Record<FeatureType, Look> => {
  const { t } = useTranslation();
  const translate = (key: string) => t(`portfolio_import:${key}`);
  return mapValues(LOOKS, ({ title, subtitle, disabledSubtitle, ...look }) => ({
    ...look,
    title: translate(title),
    subtitle: translate(subtitle),
    disabledSubtitle: disabledSubtitle && translate(disabledSubtitle),
  }));
};
