import { SearchSection } from '@korvane/search';
import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ROW_OUTLINE } from '../../controls/page-layout';
import { removeLastSearched } from '../../store/tracking-slice';
import { ProfileCardView } from '../people/ProfileCardView';
import { RemoveButton } from '../RemoveButton';

type Props = Omit<ComponentProps<typeof ProfileCardView>, 'id'> & {
  id: number;
  onPress?: () => void;
  /** Whether the row is one of the last searches, and so has a button to remove it. */
  lastSearched?: boolean;
  testID?: string;
};

/** A profile in a list of search results. */
export const ProfileItem = ({ id, onPress, lastSearched = false, testID, ...profile }: Props) => {
  const dispatch = useDispatch();
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityRole="button"
        activeOpacity={1}
        onPress={onPress}
        style={styles.found}
        testID={testID}
      >
        <ProfileCardView {...profile} />
      </Touchable>
      {lastSearched && (
        <RemoveButton
          onPress={() => dispatch(removeLastSearched({ category: SearchSection.PROFILES, id }))}
        />
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  found: { ...ROW_OUTLINE, flex: 1, paddingVertical: 12 },
});
