import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Avatar } from '../../controls/Avatar';
import { ProfileFullName } from './ProfileFullName';
import { getSmallAvatar, type ProfileIdentity } from './person';

type Props = {
  profile?: ProfileIdentity | null;
  /** Shown below the name. Says what the screen contains. */
  description: ReactNode;
  onPress: () => void;
};

/** Shows a member in a screen's header, such as the author of the post that the screen is about. */
export const ProfileHeaderInfo = ({ description, onPress, profile }: Props) => (
  <View role="heading">
    <Touchable accessibilityRole="button" onPress={onPress} style={styles.column}>
      <View style={styles.person}>
        <Avatar size={25} source={getSmallAvatar(profile ?? {})} />
        <ProfileFullName profile={profile} />
      </View>
      {description}
    </Touchable>
  </View>
);

const styles = RStyleSheet.create({
  column: { alignItems: 'center', maxWidth: 250 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
