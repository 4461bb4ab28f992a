/*
 * Lists the photo albums and hands the chosen one to the gallery through the camera roll context.
 * Two hooks read the library, one for the albums and one for the preview of the first entry. Both
 * run again when `version` changes, and ignore answers that arrive after their effect was aborted.
 */
import { IS_IOS, type PhotoAlbum, photoLibrary } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { CachedImage, RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { Logger, useAbortableEffect } from '@korvane/utils';
import { sumBy } from 'es-toolkit/math';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { makeModal } from '../../components/sheets/make-modal';
import { Page } from '../../controls/Page';
import { SmartlookSensitive } from '../../controls/SmartlookSensitive';
import { makeScreen } from '../../navigation/make-screen';
import { useNavigation } from '../../navigation/use-navigation';
import { useCameraRollContext } from './camera-roll-context';
import { ALL_PHOTOS } from './GalleryScreen';

/** The albums that contain photos, the largest first. The first entry shows all photos. */
export const AlbumsScreen = makeScreen(
  makeModal(function AlbumsScreen() {
    const { t } = useTranslation();
    const { goBack } = useNavigation();
    const { galleryRef, selectAlbum, version } = useCameraRollContext();
    const albums = useAlbums(version);
    const latestPhoto = useLatestPhoto(version);
    // Without an album, the selection is cleared and the gallery shows all photos. The gallery is
    // scrolled to the top because its old offset belongs to the previous album. The ref may be
    // empty, so the call is optional.
    const select = (album?: PhotoAlbum) => {
      selectAlbum(album);
      goBack();
      galleryRef.current?.scrollToOffset({ offset: 0 });
    };
    return (
      <Page hasPadding>
        <SmartlookSensitive flex>
          <ScrollView contentContainerStyle={styles.list}>
            <AlbumItem
              // On iOS, albums may share photos, so the sum would be wrong.
              count={IS_IOS ? undefined : sumBy(albums, ({ count }) => count)}
              onPress={() => select()}
              preview={latestPhoto}
              title={t(ALL_PHOTOS)}
            />
            {albums.map((album) => (
              <AlbumItem {...album} key={album.id} onPress={() => select(album)} />
            ))}
          </ScrollView>
        </SmartlookSensitive>
      </Page>
    );
  }),
  { safeAreaProps: { skip: true } },
);

const useAlbums = (version: number) => {
  const [albums, setAlbums] = useState<PhotoAlbum[]>([]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: reads again when the photos change
  useAbortableEffect(
    (signal) => {
      // Takes a function rather than a list, so that albums reported in quick succession each
      // build on the latest state.
      const show = (change: (known: PhotoAlbum[]) => PhotoAlbum[]) => {
        if (signal.aborted) return;
        setAlbums((known) => {
          // `filter` makes a new array, so `sort` changes neither the state nor the library's
          // result. Counts of 3, 0 and 12 become 12 and 3.
          const full = change(known).filter(({ count }) => count > 0);
          return full.sort((one, other) => other.count - one.count);
        });
      };
      // Albums are shown as they are reported, before the whole list is ready. An album reported
      // again replaces its earlier entry, so ids stay unique. The final list replaces everything,
      // which also removes albums that no longer exist. On failure, the albums shown so far stay.
      photoLibrary
        .listAlbums((album) =>
          show((known) => [...known.filter(({ id }) => id !== album.id), album]),
        )
        .then((all) => show(() => all), Logger.error);
    },
    [version],
  );
  return albums;
};

const useLatestPhoto = (version: number) => {
  const [photo, setPhoto] = useState<string>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: reads again when the photos change
  useAbortableEffect(
    (signal) => {
      // An empty library gives no first entry, so the preview is cleared. After an abort, `||`
      // skips the update.
      photoLibrary
        .listPhotos({ limit: 1, offset: 0 })
        .then(([latest]) => signal.aborted || setPhoto(latest?.uri), Logger.error);
    },
    [version],
  );
  return photo;
};

/**
 * An undefined `count` hides the number, while 0 is still shown.
 */
type Props = { title: string; preview?: string; count?: number; onPress: () => void };

const AlbumItem = ({ title, preview, count, onPress }: Props) => (
  <Touchable
    accessibilityRole="button"
    onPress={onPress}
    style={styles.album}
    testID="CAMERA_ROLL_ALBUM"
  >
    <CachedImage source={preview ? { uri: preview } : undefined} style={styles.preview} />
    <View>
      <Typography.Headline size="small">{title}</Typography.Headline>
      {count !== undefined && (
        <Typography.Headline color="secondary" size="small" weight="regular">
          {count}
        </Typography.Headline>
      )}
    </View>
  </Touchable>
);

const styles = RStyleSheet.create({
  list: { gap: 16, paddingVertical: 16 },
  album: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  preview: { width: 56, height: 56 },
});
