import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { ChartOutlined } from '@korvane/ui-kit/icons/ChartOutlined';
import { View } from 'react-native';
import { ProgressMessage } from '../../../components/ProgressMessage';
import { PerformanceSkeleton } from './PerformanceSkeleton';

/** Shown until the figures are loaded. */
export const PerformanceLoader = () => {
  const { t } = useTranslation();
  return (
    <View aria-busy style={styles.page}>
      <PerformanceSkeleton />
      <View style={styles.message}>
        <ProgressMessage
          icon={<ChartOutlined />}
          text={t('dashboard:performance_loading_subtitle')}
          title={t('dashboard:performance_loading_title')}
        />
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  message: { position: 'absolute', top: '30%', right: 16, left: 16 },
});
