import { CachedImage, RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ZINDEX_BACKGROUND_IMAGE } from '../../controls/z-index';

type Props = {
  /** URL of the picture. Nothing is shown without it. */
  value?: string | null;
  /** Controls of a moderator for the picture. */
  moderateIcon?: ReactNode;
};

/** The picture at the top of a profile. It extends behind the personal information below it. */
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
