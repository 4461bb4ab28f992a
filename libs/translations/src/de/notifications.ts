// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the dollar sign before a ticker is shown.

export const notifications = {
  accepted_following_settings: 'Bestätigte Followeranfragen',
  accepted_following_settings_description: '@username hat Deine Followeranfrage bestätigt',
  activity_with_subscribed_instrument_created:
    'haben etwas über Vermögenswerte gepostet, die Du besitzst',
  activity_with_subscribed_instrument_created_0:
    'hat etwas über Vermögenswerte gepostet, die Du besitzst',
  activity_with_subscribed_instrument_created_plural:
    '{{count}} anderen haben etwas über Vermögenswerte gepostet, die Du besitzst',
  activity_with_subscribed_instrument_created_single:
    'hat etwas über <bold>${{ ticker }}</bold> gepostet: {{ preview }}',
  and_other: 'und 1 anderer',
  and_other_plural: 'und {{count}} andere',
  automatic_transaction_created: 'automatische Transaktion ausgeführt',
  automatic_transaction_created_plural: '{{count}} Transaktionen wurden automatisch erstellt',
  automatic_transaction_deleted: 'automatisch erstellte Transaktion wurde gelöscht',
  commented_activity_commented_by_following:
    'hat auch die Aktivität von <bold>{{ activityOwner }}</bold> kommentiert',
  commented_activity_commented_by_x_others:
    'haben <bold>{{ activityOwner }}s</bold> Aktivität kommentiert',
  commented_activity_commented_by_x_others_plural:
    '{{count}} andere haben <bold>{{ activityOwner }}</bold> kommentiert',
  comments_settings: 'Kommentare',
  comments_settings_description: '@username hat Deine Aktivität kommentiert',
  dividends_ex_date: 'Ex-Daten von Dividenden',
  dividends_pay_date: 'Zahltage von Dividenden',
  empty: 'Sie haben keine neuen Benachrichtigungen',
  follow_all: 'Allen folgen',
  follower_answer: 'folgen Dir',
  follower_answer_for_sender: 'haben Deine Followeranfragen bestätigt',
  follower_answer_for_sender_plural: '{{count}} weitere haben Deine Followeranfragen bestätigt',
  follower_answer_for_sender_single: 'hat Deine Followeranfrage bestätigt',
  follower_answer_plural: '{{count}} weitere folgen Dir',
  follower_answer_single: 'folgt Dir',
  follower_request: 'folgen Dir',
  follower_request_plural: '{{count}} weitere folgen Dir',
  follower_request_single: 'folgt Dir',
  in_app_notifications: 'In-App-Benachrichtigungen',
  mentioned_in_activity: 'haben Dich in einer Aktivität erwähnt',
  mentioned_in_activity_plural: '{{count}} weitere haben Dich in einer Aktivität erwähnt',
  mentioned_in_activity_single: 'hat Dich in einer Aktivität erwähnt',
  mentioned_in_comment: 'haben Dich in einem Kommentar erwähnt',
  mentioned_in_comment_plural: '{{count}} weitere haben Dich in den Kommentaren erwähnt',
  mentioned_in_comment_single: 'hat Dich in einem Kommentar erwähnt',
  mentions_settings: 'Erwähnungen',
  mentions_settings_description: '@username hat Dich in einem Kommentar erwähnt',
  moderator_activity_delete:
    'hat Ihre Aktivität gelöscht, da sie gegen unsere Gemeinschaftsrichtlinien verstoßen hat.',
  moderator_activity_description_delete:
    'hat Deine Aktivität gelöscht, da sie gegen unsere Community-Richtlinien verstoßen hat.',
  moderator_activity_description_update:
    'hat Deine Aktivität bearbeitet, da sie gegen unsere Community-Richtlinien verstoßen hat.',
  moderator_activitycomment_message_delete:
    'hat Deinen Kommentar gelöscht, da er gegen unsere Community-Richtlinien verstoßen hat.',
  moderator_activitycomment_message_update:
    'hat Deinen Kommentar bearbeitet, da er gegen unsere Community-Richtlinien verstoßen hat.',
  moderator_profile_avatar_delete:
    'hat Dein Profilbild gelöscht, da es gegen unsere Community-Richtlinien verstoßen hat.',
  moderator_profile_avatar_update:
    'hat Dein Profilbild bearbeitet, da es gegen unsere Community-Richtlinien verstoßen hat.',
  moderator_profile_background_delete:
    'hat Dein Titelbild gelöscht, da es gegen unsere Community-Richtlinien verstoßen hat.',
  moderator_profile_background_update:
    'hat Dein Titelbild bearbeitet, da es gegen unsere Community-Richtlinien verstoßen hat.',
  moderator_profile_description_delete:
    'hat Deine Beschreibung gelöscht, da sie gegen unsere Community-Richtlinien verstoßen hat.',
  moderator_profile_description_update:
    'hat Deine Beschreibung bearbeitet, da sie gegen unsere Community-Richtlinien verstoßen hat.',
  new_activity_with_subscribed_instrument_created_many: '{{count}} neue Beiträge',
  new_automatic_transaction_created_many:
    '{{count}} neue automatische Transaktionen wurden erstellt',
  new_comment_in_activity: 'haben Deine Aktivität kommentiert',
  new_comment_in_activity_plural: '{{count}} weitere haben Deine Aktivität kommentiert',
  new_comment_in_activity_single: 'hat Deine Aktivität kommentiert',
  new_follower_answer_for_sender_many: '{{count}} bestätigte Followeranfragen',
  new_follower_answer_many: '{{count}} neue Follower',
  new_mentioned_in_activity_many: '{{count}} neue Erwähnungen in Deiner Aktivität',
  new_mentioned_in_comment_many: '{{count}} neue Erwähnungen in den Kommentaren',
  new_new_comment_in_activity_many: '{{count}} neue Kommentare in Deiner Aktivität',
  new_new_thread_in_comment_many: '{{count}} haben auf Deinen Kommentar geantwortet',
  new_pending_request_many: '{{count}} neue Follower-Anfragen',
  new_profile_visitor_many: '{{count}} neue Besucher',
  new_reacted: '1 new reaction',
  new_reacted_on_activity_many: 'Reaktionen',
  new_reacted_on_comment_many: 'Kommentare',
  new_reacted_plural: '{{count}} neue Reaktionen',
  new_shared_activity_many: '{{count}} hat Deine Aktivität geteilt',
  new_thread_in_comment: 'haben auf Deinen Kommentar geantwortet',
  new_thread_in_comment_plural: '{{count}} weitere haben auf Deinen Kommentar geantwortet',
  new_thread_in_comment_single: 'hat auf Deinen Kommentar geantwortet',
  onboarding_push_reminder_description:
    'Wir sagen Dir Bescheid, wenn es Neues zu Deinen Investments, Deinen Dividenden und Deinen Posts gibt.',
  onboarding_push_reminder_title: 'Benachrichtigungen einschalten',
  onboarding_reminder_CTA: 'Benachrichtige mich',
  pending_request: 'möchten Dir folgen',
  pending_request_plural: '{{count}} andere möchten Dir folgen',
  pending_request_single: 'Möchte Dir folgen',
  portfolio_push_reminder_description:
    'Erlaube Push-Benachrichtigungen, um Neues über Deine Investments zu erfahren. ',
  portfolio_push_reminder_title: 'Behalte Deine Investments im Blick',
  post_alert: 'Posts zu Deinen Investments',
  preview_reacted_on_activity: 'haben auf Deinen Post reagiert: {{ preview }}',
  preview_reacted_on_activity_0: 'hat auf deinen Post reagiert: {{ preview }}',
  preview_reacted_on_activity_plural:
    '{{count}} weitere haben auf Deinen Post reagiert: {{ preview }}',
  preview_reacted_on_activity_single: 'hat auf Deinen Post reagiert: {{ preview }}',
  preview_reacted_on_activity_without_desc: 'hat auf deinen Post reagiert',
  preview_reacted_on_comment: 'haben auf Deinen Kommentar reagiert: {{ preview }}',
  preview_reacted_on_comment_0: 'hat auf Deinen Kommentar reagiert: {{ preview }}',
  preview_reacted_on_comment_plural:
    '{{count}} weitere haben auf Deinen Kommentar reagiert: {{ preview }}',
  preview_reacted_on_comment_single: 'hat auf Deinen Kommentar reagiert: {{ preview }}',
  profile_visitor: 'haben Dein Profil besucht',
  profile_visitor_plural: '{{count}} weitere haben Dein Profil besucht',
  profile_visitor_single: 'hat Dein Profil besucht',
  push_allow: 'Benachrichtigungen erlauben',
  push_later: 'Vielleicht später',
  push_notifications: 'Push-Benachrichtigungen',
  push_reminder_CTA: 'Benachrichtigungen einschalten',
  push_subtitle:
    'Erlaube Push-Benachrichtigungen, damit Du nichts Neues über Deine Investments verpasst.',
  push_title: 'Bleib auf dem Laufenden',
  push_warning_button: 'Benachrichtigungen einschalten',
  push_warning_description:
    'Du hast die Push-Benachrichtigungen von korvane leider ausgeschaltet. Schalte sie wieder ein, damit Du keine Trends und Neuigkeiten verpasst.',
  push_warning_title: 'Verpasse keine Neuigkeiten',
  reacted_on_activity: 'haben auf Deine Aktivität reagiert',
  reacted_on_activity_plural: '{{count}} weitere haben auf Deine Aktivität reagiert',
  reacted_on_activity_single: 'hat auf Deine Aktivität reagiert',
  reacted_on_comment: 'haben auf Deinen Kommentar reagiert',
  reacted_on_comment_plural: '{{count}} weitere haben auf Deinen Kommentar reagiert',
  reacted_on_comment_single: 'hat auf Deinen Kommentar reagiert',
  reactions_settings: 'Reaktionen',
  reactions_settings_description: '@username hat auf Deinen Post reagiert',
  shared_activity: 'haben Deine Aktivität geteilt',
  shared_activity_many: '{{count}} haben Deine Aktivität geteilt',
  shared_activity_plural: '{{count}} weitere haben Deine Aktivität geteilt',
  shared_activity_single: 'hat Deine Aktivität geteilt',
  show_reacted_on_activity: 'Post anzeigen',
  show_reacted_on_comment: 'Kommentar anzeigen',
  social_push_reminder_description:
    'Schalte Push-Benachrichtigungen ein, um keinen Kommentar und keine Erwähnung zu verpassen. ',
  social_push_reminder_title: 'Bleib in der Community dabei ',
  subscribed_to_instrument_toast_text: 'Du erhältst nun Updates über ${{ticker}}',
  subscribed_to_instrument_toast_title: 'Benachrichtigung aktiviert',
  title: 'Benachrichtigungen',
  unsubscribed_to_instrument_toast_text: 'Du erhältst keine weiteren Updates über ${{ticker}}',
  unsubscribed_to_instrument_toast_title: 'Benachrichtigung deaktiviert',
};
