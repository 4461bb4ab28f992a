import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { ArrowsDifferentDirectionsOutlined } from '@korvane/ui-kit/icons/ArrowsDifferentDirectionsOutlined';
import { ProgressMessage } from '../../../../components/ProgressMessage';
import { Page } from '../../../../controls/Page';
import { ChartSkeleton } from './ChartSkeleton';

/** Shown while the data of the comparison is loading. */
export const Loader = () => {
  const { t } = useTranslation();
  return (
    <Page style={styles.page}>
      <ChartSkeleton />
      <ProgressMessage
        color="blue"
        icon={<ArrowsDifferentDirectionsOutlined />}
        text={t('benchmarking:loading_subtitle')}
        title={t('benchmarking:loading_title')}
      />
    </Page>
  );
};

const styles = RStyleSheet.create({ page: { alignItems: 'center', gap: 12 } });
