export const reports = {
  comment_confirm_description: 'Are you sure you want to report this comment?',
  comment_toast_text: 'You successfully reported this comment.',
  post_confirm_description: 'Are you sure you want to report this post?',
  post_toast_text: 'You successfully reported this post.',
  report: 'Report',
  report_comment: 'Report comment',
  report_post: 'Report post',
  report_user: 'Report user',
  reported: 'Reported',
  user_confirm_description: 'Are you sure you want to report this user?',
  user_toast_text: 'You successfully reported this user.',
};
