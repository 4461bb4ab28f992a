import { getFullName } from '@korvane/profile';
import { getThumbnail, type Thumbnail } from '@korvane/thumbnails';
import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Avatar } from '../ui-kit/Avatar';

type Props = {
  profile: {
    first_name?: string | null;
    last_name?: string | null;
    username?: string | null;
    avatarThumbnails?: readonly Thumbnail[] | null;
  };
  /** What of this person is shown. */
  description: ReactNode;
  onPress: () => void;
};

/** In a header: whose page this is. */
export const ProfileHeaderInfo = ({ profile, description, onPress }: Props) => {
  return (
    <Touchable accessibilityRole="button" onPress={onPress} style={styles.column}>
      <View style={styles.person}>
        <Avatar alt="" size={25} source={getThumbnail(profile.avatarThumbnails)?.url} />
        <Typography.Headline numberOfLines={1} size="small" style={styles.name}>
          {getFullName(profile)}
        </Typography.Headline>
      </View>
      {description}
    </Touchable>
  );
};

const styles = RStyleSheet.create({
  column: { alignItems: 'center', maxWidth: 250 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
});
