import { type FileItem, getFormattedSize, useTransactionErrorMessage } from '@korvane/connections';
import { ParseTransactionsStatus } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, RStyleSheet, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { View } from 'react-native';
import { FlatList } from '../../../controls/FlatList';
import { MinusCircled } from '../../../controls/MinusCircled';
import { useAnnouncedOnPhones } from '../../../controls/use-announced';
import { getEntryKey } from './entry-key';

type Props = { list: readonly FileItem[]; onDelete: (index: number) => void };

export const FileList = ({ list, onDelete }: Props) => (
  <FlatList
    ItemSeparatorComponent={Gap}
    contentContainerStyle={styles.list}
    data={list}
    keyExtractor={getEntryKey}
    renderItem={({ item, index }) => <Item {...item} onDelete={() => onDelete(index)} />}
  />
);

type ItemProps = Pick<FileItem, 'errorMessage' | 'name' | 'size' | 'status'> & {
  onDelete: () => void;
};

/** A chosen file, with the reason if it can't be imported. */
const Item = ({ name, size, errorMessage, status, onDelete }: ItemProps) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  const message = useTransactionErrorMessage(errorMessage);
  const isRefused = status === ParseTransactionsStatus.ERROR && message !== '';
  useAnnouncedOnPhones(isRefused ? `${name}: ${message}` : undefined);
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityRole="button"
        aria-label={`${t('shared:delete')}: ${name}`}
        hitSlop={12}
        onPress={onDelete}
      >
        <MinusCircled />
      </Touchable>
      <View role={isRefused ? 'alert' : undefined} style={styles.texts}>
        <Typography.Headline numberOfLines={3} size="small">
          {name}
        </Typography.Headline>
        <Typography color="secondary" size="small">
          {getFormattedSize(size)}
        </Typography>
        {isRefused && (
          <Typography size="small" style={{ color: palette.errorText }}>
            {message}
          </Typography>
        )}
      </View>
    </View>
  );
};

const Gap = () => <View style={styles.gap} />;

const styles = RStyleSheet.create({ gap: { height: 8 }, list: { paddingBottom: 8 } });

const useStyles = createDynamicStyles(({ palette }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 6,
    backgroundColor: palette.portfolioImportFileBackground,
  },
  texts: { flex: 1, gap: 4 },
}));
