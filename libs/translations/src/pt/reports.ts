export const reports = {
  comment_confirm_description: 'Tem a certeza de que quer denunciar este comentário?',
  comment_toast_text: 'Reportou este comentário com sucesso.',
  post_confirm_description: 'Tem a certeza de que quer denunciar este post?',
  post_toast_text: 'Reportou esta publicação com sucesso.',
  report: 'Relatório',
  report_comment: 'Comentário do relatório',
  report_post: 'Reportar mensagem',
  report_user: 'Denunciar utilizador',
  reported: 'Comunicado',
  user_confirm_description: 'Tem a certeza de que quer denunciar este utilizador?',
  user_toast_text: 'Este utilizador foi reportado com sucesso.',
};
