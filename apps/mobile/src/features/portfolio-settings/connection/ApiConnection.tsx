import { useDashboardConnection } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { AddConnection } from './AddConnection';
import { ConnectionInfo } from './ConnectionInfo';

/** Shows the connection of a portfolio, or a button to add one. */
export const ApiConnection = ({ uuid, name }: { uuid: string; name: string }) => {
  const { t } = useTranslation();
  const connection = useDashboardConnection(uuid);
  return (
    <View style={styles.section}>
      <Typography.Headline headingLevel={2} size="large">
        {t('dashboard:api_connection')}
      </Typography.Headline>
      {connection ? (
        <ConnectionInfo connection={connection} name={name} uuid={uuid} />
      ) : (
        <AddConnection uuid={uuid} />
      )}
    </View>
  );
};

const styles = RStyleSheet.create({ section: { gap: 32 } });
