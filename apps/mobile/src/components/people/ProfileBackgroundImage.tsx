import { CachedImage, RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ZINDEX_BACKGROUND_IMAGE } from '../../ui-kit/z-index';

type Props = {
  /** The address of the picture; without one there is nothing. */
  value?: string | null;
  /** What a moderator can do about it. */
  moderateIcon?: ReactNode;
};

/** The picture above a profile; it reaches under the person, who follows. */
export const ProfileBackgroundImage = ({ moderateIcon, value }: Props) =>
  value ? (
    <View style={styles.box}>
      <CachedImage source={{ uri: value }} style={styles.picture} />
      {moderateIcon && <View style={styles.control}>{moderateIcon}</View>}
    </View>
  ) : null;

const styles = RStyleSheet.create({
  box: { width: '100%', height: 78 },
  picture: { width: '100%', height: 128, zIndex: ZINDEX_BACKGROUND_IMAGE },
  control: { position: 'absolute', top: '50%', left: '50%', marginTop: -8, marginLeft: -32 },
});
