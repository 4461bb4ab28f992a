export const reactions = {
  face_with_tears_of_joy: 'Ríete',
  gorilla: 'Gorila',
  like: 'Como',
  'loudly-crying-face': 'Grita',
  react: 'Reaccione',
  'red-heart': 'Amor',
  rocket: 'Cohete',
  sos: 'SOS',
  thumbs_up: 'Como',
};
