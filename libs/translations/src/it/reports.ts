export const reports = {
  comment_confirm_description: 'Sei sicuro di voler segnalare questo commento?',
  comment_toast_text: 'Hai segnalato con successo questo commento.',
  post_confirm_description: 'Sei sicuro di voler segnalare questo post?',
  post_toast_text: 'Hai segnalato con successo questo post.',
  report: 'Rapporto',
  report_comment: 'Segnala un commento',
  report_post: 'Segnalazioni',
  report_user: "Segnala l'utente",
  reported: 'Segnalato',
  user_confirm_description: 'Sei sicuro di voler segnalare questo utente?',
  user_toast_text: "L'utente è stato segnalato con successo.",
};
