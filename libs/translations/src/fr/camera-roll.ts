export const cameraRoll = {
  access_message: "Ouvrez les paramètres pour gérer l'accès aux photos.",
  albums: 'Albums',
  edit_image: "Modifier l'image",
  gallery: 'Galerie',
  recents: 'Récents',
  settings: 'Paramètres',
  uploading: 'Téléchargement',
  use_image: "Utiliser l'image",
  zoom_in: 'Zoom avant',
  zoom_out: 'Zoom arrière',
};
