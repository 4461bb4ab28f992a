export const reports = {
  comment_confirm_description: 'Bist Du sicher, dass Du diesen Kommentar melden möchtest?',
  comment_toast_text: 'Du hast diesen Kommentar erfolgreich gemeldet.',
  post_confirm_description: 'Bist Du sicher, dass Du diesen Post melden möchtest?',
  post_toast_text: 'Du hast diesen Post erfolgreich gemeldet.',
  report: 'Melden',
  report_comment: 'Kommentar melden',
  report_post: 'Post melden',
  report_user: 'Benutzer melden',
  reported: 'Bereits gemeldet',
  user_confirm_description: 'Bist Du sicher, dass Du diesen Nutzer melden möchtest?',
  user_toast_text: 'Du hast diesen Benutzer erfolgreich gemeldet.',
};
