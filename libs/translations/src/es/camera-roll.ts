export const cameraRoll = {
  access_message: 'Abre la configuración para gestionar el acceso a las fotos.',
  albums: 'Álbumes',
  edit_image: 'Editar imagen',
  gallery: 'Galería',
  recents: 'Recientes',
  settings: 'Ajustes',
  uploading: 'Cargar',
  use_image: 'Usar imagen',
  zoom_in: 'Ampliar',
  zoom_out: 'Reducir',
};
