import { ImportOptionBadge } from '@korvane/connections';
import { FeatureType } from '@korvane/gql';
import { type TextKey, useTranslation } from '@korvane/translations';
import type { SvgContainerProps } from '@korvane/ui-kit';
import { BankOutlined } from '@korvane/ui-kit/icons/BankOutlined';
import { CodeOutlined } from '@korvane/ui-kit/icons/CodeOutlined';
import { FileTextOutlined } from '@korvane/ui-kit/icons/FileTextOutlined';
import { HandOutlined } from '@korvane/ui-kit/icons/HandOutlined';
import { TableOutlined } from '@korvane/ui-kit/icons/TableOutlined';
import { WalletOutlined } from '@korvane/ui-kit/icons/WalletOutlined';
import { mapValues } from 'es-toolkit/object';

type Look = {
  title: TextKey;
  subtitle: TextKey;
  icon: SvgContainerProps['children'];
  badge?: ImportOptionBadge;
  /** Shown while the source's provider is unavailable. */
  disabledSubtitle?: TextKey;
};

const LOOKS: Record<FeatureType, Look> = {
  [FeatureType.OPENBANKING]: {
    title: 'portfolio_import:import_via_api',
    subtitle: 'portfolio_import:import_via_api_subtitle',
    disabledSubtitle: 'portfolio_import:import_option_disabled',
    badge: ImportOptionBadge.FASTEST,
    icon: <BankOutlined />,
  },
  [FeatureType.API]: {
    title: 'portfolio_import:import_via_api',
    subtitle: 'portfolio_import:import_via_api_subtitle',
    badge: ImportOptionBadge.RECOMMENDED,
    icon: <CodeOutlined />,
  },
  [FeatureType.WALLET]: {
    title: 'portfolio_import:public_address',
    subtitle: 'portfolio_import:public_address_subtitle',
    badge: ImportOptionBadge.RECOMMENDED,
    icon: <WalletOutlined />,
  },
  [FeatureType.PDF]: {
    title: 'portfolio_import:pdf_import',
    subtitle: 'portfolio_import:import_via_pdf_subtitle',
    icon: <FileTextOutlined />,
  },
  [FeatureType.CSV]: {
    title: 'portfolio_import:import_via_csv',
    subtitle: 'portfolio_import:import_via_csv_subtitle',
    icon: <TableOutlined />,
  },
  [FeatureType.MANUAL]: {
    title: 'portfolio_import:manual_transaction',
    subtitle: 'portfolio_import:manual_transaction_subtitle',
    icon: <HandOutlined />,
  },
  [FeatureType.PLAID]: {
    title: 'portfolio_import:import_via_plaid_title',
    subtitle: 'portfolio_import:import_via_plaid_subtitle',
    icon: <BankOutlined />,
  },
  [FeatureType.FLANKS]: {
    title: 'portfolio_import:import_via_flanks_title',
    subtitle: 'portfolio_import:import_via_flanks_subtitle',
    icon: <BankOutlined />,
  },
};

type Named = Omit<Look, 'title' | 'subtitle' | 'disabledSubtitle'> & {
  title: string;
  subtitle: string;
  disabledSubtitle?: string;
};

/** Returns the translated texts and the icon of each import option. */
export const useOptions = (): Record<FeatureType, Named> => {
  const { t } = useTranslation();
  return mapValues(LOOKS, ({ title, subtitle, disabledSubtitle, ...look }) => ({
    ...look,
    title: t(title),
    subtitle: t(subtitle),
    disabledSubtitle: disabledSubtitle && t(disabledSubtitle),
  }));
};
