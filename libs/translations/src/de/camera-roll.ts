export const cameraRoll = {
  access_message: 'Einstellungen öffnen, um den Zugriff auf Fotos zu verwalten.',
  albums: 'Alben',
  edit_image: 'Bild bearbeiten',
  gallery: 'Galerie',
  recents: 'Letzte',
  settings: 'Einstellungen',
  uploading: 'Hochladen',
  use_image: 'Bild verwenden',
  zoom_in: 'Vergrößern',
  zoom_out: 'Verkleinern',
};
