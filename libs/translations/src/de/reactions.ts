export const reactions = {
  face_with_tears_of_joy: 'Lachen',
  gorilla: 'Gorilla',
  like: 'Gefällt mir',
  'loudly-crying-face': 'Weinen',
  react: 'reagieren',
  'red-heart': 'Liebe',
  rocket: 'Rakete',
  sos: 'SOS',
  thumbs_up: 'Gefällt mir',
};
