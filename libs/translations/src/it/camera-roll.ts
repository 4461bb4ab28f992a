export const cameraRoll = {
  access_message: "Aprire le impostazioni per gestire l'accesso alle foto.",
  albums: 'Album',
  edit_image: 'Modifica immagine',
  gallery: 'Galleria',
  recents: 'Recenti',
  settings: 'Impostazioni',
  uploading: 'Caricamento',
  use_image: 'Usa immagine',
  zoom_in: 'Ingrandisci',
  zoom_out: 'Riduci',
};
