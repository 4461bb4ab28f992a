export const reports = {
  comment_confirm_description: 'Êtes-vous sûr de vouloir signaler ce commentaire ?',
  comment_toast_text: 'Vous avez signalé ce commentaire avec succès.',
  post_confirm_description: 'Êtes-vous sûr de vouloir signaler ce post?',
  post_toast_text: 'Vous avez signalé ce post avec succès.',
  report: 'Signaler',
  report_comment: 'Signaler ce commentaire',
  report_post: 'Signaler le poste',
  report_user: 'Signaler un utilisateur',
  reported: 'Signalé',
  user_confirm_description: 'Êtes-vous sûr de vouloir signaler cet utilisateur ?',
  user_toast_text: 'Vous avez signalé cet utilisateur avec succès.',
};
