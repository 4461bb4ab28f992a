import { openPermissionSettings, type Photo, photoLibrary } from '@korvane/platform';
import { type Translate, useTranslation } from '@korvane/translations';
import { CachedImage, px2dp, RStyleSheet, Touchable } from '@korvane/ui-kit';
import { ImageOutlined } from '@korvane/ui-kit/icons/ImageOutlined';
import { dayjs, formatDate, Toast, type ToastOptions } from '@korvane/utils';
import { useState } from 'react';
import { View } from 'react-native';
import { FlatList } from '../../controls/FlatList';
import { CameraItem } from './CameraItem';
import { useCameraRollContext } from './camera-roll-context';
import { SourceItem } from './SourceItem';

const COLUMNS = 3;
const GAP = 1;
/** The height of a row with its gap. */
const ROW_HEIGHT = px2dp(124) + GAP;

/**
 * Cells before the first photo. Photos are identified by their URI, which can't be one of these.
 */
const CAMERA = 'camera';
const SYSTEM_GALLERY = 'gallery';

type Props = { photos: readonly Photo[]; onEndReached?: () => void };

/** A grid of photos. Its first cells open the camera or the system's gallery. */
export const Gallery = ({ photos, onEndReached }: Props) => {
  const { t, i18n } = useTranslation();
  const { galleryRef, onSelect } = useCameraRollContext();
  const [isBusy, setBusy] = useState(false);

  const select = async (find: () => Promise<string | undefined>, failure: ToastOptions) => {
    setBusy(true);
    const path = await find().catch(() => Toast.error(failure));
    if (path) await onSelect(path);
    setBusy(false);
  };
  const unreadable = { text: t('validations:picture_unreadable') };
  const draw = ({ uri, time }: Photo) => {
    switch (uri) {
      case CAMERA:
        return (
          <CameraItem
            disabled={isBusy}
            onPress={() => select(photoLibrary.takePhoto, describeMissingCamera(t))}
          />
        );
      case SYSTEM_GALLERY:
        return (
          <SourceItem
            disabled={isBusy}
            icon={<ImageOutlined />}
            onPress={() => select(async () => photoLibrary.choosePhoto?.(), unreadable)}
            testID="CAMERA_ROLL_SYSTEM_GALLERY"
          >
            {t('camera_roll:gallery')}
          </SourceItem>
        );
      default:
        return (
          <Touchable
            accessibilityRole="imagebutton"
            aria-label={time ? nameTime(time, i18n.language) : undefined}
            disabled={isBusy}
            onPress={() => select(() => photoLibrary.getFile(uri), unreadable)}
            testID="CAMERA_ROLL_PHOTO"
          >
            <CachedImage source={{ uri }} style={styles.photo} />
          </Touchable>
        );
    }
  };
  const sources = photoLibrary.choosePhoto ? [CAMERA, SYSTEM_GALLERY] : [CAMERA];
  // With the system's gallery, there are no photos here, so its cell and the camera's fill the row.
  const columns = photoLibrary.choosePhoto ? sources.length : COLUMNS;
  return (
    <FlatList
      data={[...sources.map((uri): Photo => ({ uri })), ...photos]}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
      keyExtractor={({ uri }) => uri}
      numColumns={columns}
      onEndReached={onEndReached}
      pageRef={galleryRef}
      renderItem={({ item, index }) => (
        <View
          style={[styles.cell, { flex: 1 / columns, marginRight: (index + 1) % columns && GAP }]}
        >
          {draw(item)}
        </View>
      )}
    />
  );
};

/** Leads to the settings, in which the user may have refused the camera for good. */
const describeMissingCamera = (t: Translate): ToastOptions => {
  const missing = t('validations:camera_unavailable');
  return openPermissionSettings
    ? { title: missing, text: t('shared:go_to_settings'), onPress: openPermissionSettings }
    : { text: missing };
};

/** Says when a photo was taken, because screen readers can't see what it shows. */
const nameTime = (time: number, language: string) =>
  `${formatDate(time, 'spokenDate', language)}, ${dayjs(time).format('H:mm')}`;

const styles = RStyleSheet.create({
  cell: { height: 124 },
  photo: { width: '100%', height: 124 },
});
