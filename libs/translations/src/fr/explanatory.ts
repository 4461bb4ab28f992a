export const explanatory = {
  all_investments_description:
    "Pour prendre des décisions financières judicieuses, il faut d'abord avoir une bonne vue d'ensemble de son patrimoine.",
  all_investments_headline: 'Tous vos investissements en un seul endroit',
  better_together_description:
    "Rejoignez d'autres investisseurs sur la voie de la liberté financière.",
  better_together_headline: "Investir, c'est mieux ensemble",
  more_insights_description:
    "Obtenez des informations approfondies sur votre portefeuille. Des dividendes à l'allocation d'actifs, tout est couvert.",
  more_insights_headline: "Plus d'informations",
  push_notifications_description:
    "Restez en contact avec la communauté et suivez l'évolution de votre portefeuille.",
  push_notifications_headline: 'Autoriser les notifications push',
  stay_ahead_description:
    'Suivez votre portefeuille et vos dividendes et impliquez-vous dans la communauté.',
  stay_ahead_headline: "Garder une longueur d'avance\nla courbe",
};
