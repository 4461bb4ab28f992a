export const cameraRoll = {
  access_message: 'Open settings to manage access to photos.',
  albums: 'Albums',
  edit_image: 'Edit Image',
  gallery: 'Gallery',
  recents: 'Recents',
  settings: 'Settings',
  uploading: 'Uploading',
  use_image: 'Use Image',
  zoom_in: 'Zoom in',
  zoom_out: 'Zoom out',
};
