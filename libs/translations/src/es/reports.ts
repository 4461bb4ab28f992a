export const reports = {
  comment_confirm_description: '¿Seguro que quieres denunciar este comentario?',
  comment_toast_text: 'Has denunciado correctamente este comentario.',
  post_confirm_description: '¿Seguro que quieres denunciar este post?',
  post_toast_text: 'Has informado correctamente de este mensaje.',
  report: 'Informe',
  report_comment: 'Comentarios',
  report_post: 'Informar del puesto',
  report_user: 'Denunciar usuario',
  reported: 'Reportado',
  user_confirm_description: '¿Seguro que quieres denunciar a este usuario?',
  user_toast_text: 'Has reportado correctamente a este usuario.',
};
