// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the dollar sign before a ticker is shown.

export const notifications = {
  accepted_following_settings: "Demandes d'abonnement acceptées",
  accepted_following_settings_description: "@username a accepté votre demande d'abonnement",
  activity_with_subscribed_instrument_created:
    "ont publié des informations sur les actifs qu'ils possèdent",
  activity_with_subscribed_instrument_created_0:
    'a publié des informations sur les actifs que vous possédez',
  activity_with_subscribed_instrument_created_plural:
    "{{count}} d'autres ont publié des informations sur les actifs que vous possédez",
  activity_with_subscribed_instrument_created_single:
    'posté à propos de <bold>${{ ticker }}</bold>: {{ preview }}',
  and_one: 'et',
  and_other: ' et {{count}} autres ',
  and_other_plural: ' et {{count}} autres',
  automatic_transaction_created: 'transaction créée automatiquement',
  automatic_transaction_created_plural: '{{count}} transactions ont été créées automatiquement',
  automatic_transaction_deleted: 'la transaction créée automatiquement a été supprimée',
  commented_activity_commented_by_following:
    "a également commenté l'activité de <bold>{{ activityOwner }}</bold>",
  commented_activity_commented_by_x_others:
    "ont commenté l'activité de <bold>{{ activityOwner }}</bold>",
  commented_activity_commented_by_x_others_plural:
    "{{count}} autres ont également laissé des commentaires sur l'activité de <bold>{{ activityOwner }}</bold> ",
  comments_settings: 'Commentaires',
  comments_settings_description: '@username a commenté votre activité',
  dividends_ex_date: 'Dates ex-dividende',
  dividends_pay_date: 'Dates de paiement des dividendes',
  empty: "Vous n'avez pas de nouvelles notifications",
  follow_all: 'Tout suivre',
  follower_answer: 'vous suivent',
  follower_answer_for_sender: 'ont accepté votre demande de connexion',
  follower_answer_for_sender_plural: "{{count}} d'autres ont accepté votre demande de connexion",
  follower_answer_for_sender_single: 'a accepté votre demande de connexion',
  follower_answer_plural: "{{count}} d'autres vous suivent",
  follower_answer_single: 'vous suit',
  follower_request: 'vous suivent',
  follower_request_plural: '{{count}} personnes vous suivent',
  follower_request_single: 'vous suit',
  in_app_notifications: "Notifications dans l'application",
  mentioned_in_activity: 'vous ont mentionné dans une activité',
  mentioned_in_activity_plural: '{{count}} personnes de plus vous ont mentionné dans une activité',
  mentioned_in_activity_single: 'vous a mentionné dans une activité',
  mentioned_in_comment: 'vous ont mentionné dans les commentaires',
  mentioned_in_comment_plural: '{{count}} autres vous ont mentionné dans les commentaires',
  mentioned_in_comment_single: 'vous a mentionné dans un commentaire',
  mentions_settings: 'Mentions',
  mentions_settings_description: '@username vous a mentionné dans un commentaire',
  moderator_activity_delete:
    'a supprimé votre activité, car elle enfreignait nos règles communautaires.',
  moderator_activity_description_delete:
    'a supprimé votre activité, car elle enfreignait nos règles communautaires.',
  moderator_activity_description_update:
    'a modifié votre activité, car elle enfreignait nos règles communautaires.',
  moderator_activitycomment_message_delete:
    'a supprimé votre commentaire, car il enfreignait nos règles communautaires.',
  moderator_activitycomment_message_update:
    'a modifié votre commentaire, car il enfreignait nos règles communautaires.',
  moderator_profile_avatar_delete:
    'a supprimé votre photo de profil, car elle enfreignait nos règles communautaires.',
  moderator_profile_avatar_update:
    'a modifié votre photo de profil, car elle enfreignait nos règles communautaires.',
  moderator_profile_background_delete:
    "a supprimé votre image d'arrière-plan, car elle enfreignait nos règles communautaires.",
  moderator_profile_background_update:
    "a modifié votre image d'arrière-plan, car elle enfreignait nos règles communautaires.",
  moderator_profile_description_delete:
    'a supprimé votre description, car elle enfreignait nos règles communautaires.',
  moderator_profile_description_update:
    'a modifié votre description, car elle enfreignait nos règles communautaires.',
  new_activity_with_subscribed_instrument_created_many: '{{count}} nouveaux postes',
  new_automatic_transaction_created_many: '{{count}} nouvelles transactions créées automatiquement',
  new_comment_in_activity: 'ont commenté votre activité',
  new_comment_in_activity_plural: '{{count}} autres personnes ont commenté votre activité',
  new_comment_in_activity_single: 'a commenté votre activité',
  new_follower_answer_for_sender_many: '{{count}} nouvelles demandes acceptées',
  new_follower_answer_many: '{{count}} nouveaux abonnés',
  new_mentioned_in_activity_many: '{{count}} nouvelles mentions dans votre activité',
  new_mentioned_in_comment_many: '{{count}} nouvelles mentions dans les commentaires',
  new_new_comment_in_activity_many: '{{count}} nouveaux commentaires dans cette activité',
  new_new_thread_in_comment_many: '{{count}} a répondu à votre commentaire',
  new_pending_request_many: '{{count}} demandes de nouveaux adeptes',
  new_profile_visitor_many: '{{count}} nouveaux visiteurs',
  new_reacted: '1 nouvelle réaction',
  new_reacted_on_activity_many: 'Réactions',
  new_reacted_on_comment_many: 'Commentaires',
  new_reacted_plural: '{{count}} nouvelles réactions',
  new_shared_activity_many: '{{count}} a partagé votre activité',
  new_thread_in_comment: 'ont répondu à votre commentaire',
  new_thread_in_comment_plural: '{{count}} autres personnes ont répondu à votre commentaire',
  new_thread_in_comment_single: 'a répondu à votre commentaire',
  onboarding_push_reminder_description:
    "Nous vous préviendrons dès qu'il y a du nouveau sur vos investissements, vos dividendes et vos posts.",
  onboarding_push_reminder_title: 'Activez les notifications',
  onboarding_reminder_CTA: 'Me prévenir',
  pending_request: 'veulent vous suivre',
  pending_request_plural: '{{count}} personnes veulent vous suivre',
  pending_request_single: 'veut vous suivre',
  portfolio_push_reminder_description:
    'Autorisez les notifications push pour recevoir des nouvelles de vos investissements. ',
  portfolio_push_reminder_title: 'Gardez un œil sur vos investissements',
  post_alert: 'Posts sur vos investissements',
  preview_reacted_on_activity: 'ont réagi à votre message : {{ preview }}',
  preview_reacted_on_activity_0: 'a réagi à votre message : {{ preview }}',
  preview_reacted_on_activity_plural:
    '{{count}} personnes ont réagi à votre message : {{ preview }}',
  preview_reacted_on_activity_single: 'a réagi à votre message : {{ preview }}',
  preview_reacted_on_activity_without_desc: 'a réagi à votre message',
  preview_reacted_on_comment: 'ont réagi à votre commentaire : {{ preview }}',
  preview_reacted_on_comment_0: 'a réagi à votre commentaire : {{ preview }}',
  preview_reacted_on_comment_plural:
    '{{count}} autres personnes ont réagi à votre commentaire : {{ preview }}',
  preview_reacted_on_comment_single: 'a réagi à votre commentaire : {{ preview }}',
  profile_visitor: 'ont visité votre profil',
  profile_visitor_plural: "{{count}} d'autres personnes ont visité votre profil",
  profile_visitor_single: 'a visité votre profil',
  push_allow: 'Autoriser les notifications',
  push_later: 'Plus tard',
  push_notifications: 'Notifications push',
  push_reminder_CTA: 'Activer les notifications',
  push_subtitle:
    'Autorisez les notifications push pour ne manquer aucune nouvelle de vos investissements.',
  push_title: 'Restez informé',
  push_warning_button: 'Activer les notifications',
  push_warning_description:
    'Vous avez désactivé les notifications push de korvane. Réactivez-les pour ne manquer aucune tendance ni aucune nouvelle.',
  push_warning_title: 'Ne manquez aucune nouvelle',
  reacted_on_activity: 'ont réagi à votre message',
  reacted_on_activity_plural: '{{count}} autres personnes ont réagi à votre message',
  reacted_on_activity_single: 'a réagi à votre message',
  reacted_on_comment: 'ont réagi à votre commentaire',
  reacted_on_comment_plural: '{{count}} autres personnes ont réagi à votre commentaire',
  reacted_on_comment_single: 'a réagi à votre commentaire',
  reactions_settings: 'Réactions',
  reactions_settings_description: '@username a réagi à votre message',
  shared_activity: 'ont partagé votre activité',
  shared_activity_many: '{{count}} partages de votre activité',
  shared_activity_plural: '{{count}} autres personnes ont partagé votre activité',
  shared_activity_single: 'a partagé votre activité',
  show_reacted_on_activity: "Afficher l'activité",
  show_reacted_on_comment: 'Afficher le commentaire',
  social_push_reminder_description:
    'Activez les notifications push pour ne manquer aucun commentaire ni aucune mention. ',
  social_push_reminder_title: 'Restez au cœur de la communauté ',
  subscribed_to_instrument_toast_text: 'Vous recevrez désormais des mises à jour sur ${{ticker}}',
  subscribed_to_instrument_toast_title: 'Notifications activées',
  title: 'Notifications',
  unsubscribed_to_instrument_toast_text:
    'Vous ne recevrez plus de mises à jour concernant $.{{ticker}}',
  unsubscribed_to_instrument_toast_title: 'Notifications désactivées',
  and_many: ' et {{count}} autres ',
};
