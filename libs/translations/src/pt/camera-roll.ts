export const cameraRoll = {
  access_message: 'Abra as definições para gerir o acesso às fotografias.',
  albums: 'Álbuns',
  edit_image: 'Editar imagem',
  gallery: 'Galeria',
  recents: 'Recentes',
  settings: 'Definições',
  uploading: 'Carregamento',
  use_image: 'Utilizar imagem',
  zoom_in: 'Ampliar',
  zoom_out: 'Reduzir',
};
