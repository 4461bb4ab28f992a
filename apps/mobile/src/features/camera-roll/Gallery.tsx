import { photoLibrary } from '@korvane/platform';
import { type TextKey, useTranslation } from '@korvane/translations';
import { CachedImage, px2dp, RStyleSheet, Touchable } from '@korvane/ui-kit';
import { Toast } from '@korvane/utils';
import { useState } from 'react';
import { View } from 'react-native';
import { FlatList } from '../../ui-kit/FlatList';
import { CameraItem } from './CameraItem';
import { useCameraRollContext } from './camera-roll-context';

const COLUMNS = 3;
const GAP = 1;
/** As drawn, with what separates it from the next one. */
const ROW_HEIGHT = px2dp(124) + GAP;

/** In the place of the first photo. */
const CAMERA = '';

type Props = { photos: readonly string[]; onEndReached?: () => void };

/** A tap on a photo takes it; the first cell takes a new one. */
export const Gallery = ({ photos, onEndReached }: Props) => {
  const { t } = useTranslation();
  const { galleryRef, onSelect } = useCameraRollContext();
  const [isBusy, setBusy] = useState(false);

  const select = async (find: () => Promise<string | undefined>, failure: TextKey) => {
    setBusy(true);
    const path = await find().catch(() => Toast.error({ text: t(failure) }));
    if (path) await onSelect(path);
    setBusy(false);
  };
  return (
    <FlatList
      data={[CAMERA, ...photos]}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
      keyExtractor={(photo, index) => photo || `${index}`}
      numColumns={COLUMNS}
      onEndReached={onEndReached}
      pageRef={galleryRef}
      renderItem={({ item: photo, index }) => (
        <View style={[styles.cell, (index + 1) % COLUMNS > 0 && { marginRight: GAP }]}>
          {photo === CAMERA ? (
            <CameraItem
              disabled={isBusy}
              onPress={() => select(photoLibrary.takePhoto, 'validations:camera_unavailable')}
            />
          ) : (
            <Touchable
              accessibilityRole="imagebutton"
              disabled={isBusy}
              onPress={() =>
                select(() => photoLibrary.getFile(photo), 'validations:picture_unreadable')
              }
              testID="CAMERA_ROLL_PHOTO"
            >
              <CachedImage source={{ uri: photo }} style={styles.photo} />
            </Touchable>
          )}
        </View>
      )}
    />
  );
};

const styles = RStyleSheet.create({
  cell: { flex: 1 / COLUMNS, height: 124 },
  photo: { width: '100%', height: 124 },
});
