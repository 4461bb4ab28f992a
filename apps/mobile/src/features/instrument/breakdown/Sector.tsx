import { getAssetLocale, SECTORS_MAPPING, Sector as SectorName } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { BankOutlined } from '@korvane/ui-kit/icons/BankOutlined';
import { ConsumerOutlined } from '@korvane/ui-kit/icons/ConsumerOutlined';
import { CpuOutlined } from '@korvane/ui-kit/icons/CpuOutlined';
import { CrossOutlined } from '@korvane/ui-kit/icons/CrossOutlined';
import type { IconProps } from '@korvane/ui-kit/icons/create-icon';
import { HammerOutlined } from '@korvane/ui-kit/icons/HammerOutlined';
import { HelpCircleOutlined } from '@korvane/ui-kit/icons/HelpCircleOutlined';
import { HomeOutlined } from '@korvane/ui-kit/icons/HomeOutlined';
import { IndustryOutlined } from '@korvane/ui-kit/icons/IndustryOutlined';
import { MaterialsOutlined } from '@korvane/ui-kit/icons/MaterialsOutlined';
import { MessageOutlined } from '@korvane/ui-kit/icons/MessageOutlined';
import { ShoppingBagOutlined } from '@korvane/ui-kit/icons/ShoppingBagOutlined';
import { ZapOutlined } from '@korvane/ui-kit/icons/ZapOutlined';
import { Logger } from '@korvane/utils';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';

const ICONS: Partial<Record<SectorName, ComponentType<IconProps>>> = {
  [SectorName.INFORMATION_TECHNOLOGY]: CpuOutlined,
  [SectorName.COMMUNICATION_SERVICES]: MessageOutlined,
  [SectorName.CONSUMER_CYCLICALS]: ShoppingBagOutlined,
  [SectorName.CONSUMER_NON_CYCLICAL]: ConsumerOutlined,
  [SectorName.HEALTH_CARE]: CrossOutlined,
  [SectorName.FINANCIALS]: BankOutlined,
  [SectorName.INDUSTRIALS]: IndustryOutlined,
  [SectorName.MATERIALS]: MaterialsOutlined,
  [SectorName.ENERGY]: ZapOutlined,
  [SectorName.UTILITIES]: HammerOutlined,
  [SectorName.REAL_ESTATE]: HomeOutlined,
  [SectorName.GOVERNMENT]: BankOutlined,
  [SectorName.OTHER]: HelpCircleOutlined,
};

const findSector = (title: string): SectorName => {
  if (Object.hasOwn(SECTORS_MAPPING, title)) {
    return SECTORS_MAPPING[title as keyof typeof SECTORS_MAPPING];
  }
  Logger.warn(`Unknown security sector=${title}`);
  return SectorName.OTHER;
};

/** Shows a sector by the name that the API uses. */
export const Sector = ({ title }: { title: string }) => {
  const { t } = useTranslation();
  const sector = findSector(title);
  const Icon = ICONS[sector];
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        {Icon && (
          <SvgContainer size={16}>
            <Icon />
          </SvgContainer>
        )}
      </View>
      <Typography.Headline size="medium" style={styles.name}>
        {t(`tools:${getAssetLocale(sector)}`)}
      </Typography.Headline>
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, flexShrink: 1 },
  icon: { minWidth: 16 },
  name: { flexShrink: 1 },
});
