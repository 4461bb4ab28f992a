export const cameraRoll = {
  access_message: 'Open settings to manage access to photos.',
  albums: 'Albums',
  gallery: 'Gallery',
  recents: 'Recents',
  settings: 'Settings',
  uploading: 'Uploading',
};
