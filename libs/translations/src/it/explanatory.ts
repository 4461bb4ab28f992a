export const explanatory = {
  all_investments_description:
    'Le decisioni finanziarie intelligenti iniziano con una panoramica sicura del tuo patrimonio.',
  all_investments_headline: 'Tutti i tuoi investimenti in un unico posto',
  better_together_description:
    'Unisciti ad altri investitori nel loro cammino verso la libertà finanziaria.',
  better_together_headline: 'Investire insieme è meglio',
  more_insights_description:
    "Approfondisci la conoscenza del tuo portafoglio. Da dividendi all'asset allocation: tutto è coperto.",
  more_insights_headline: 'Tanti approfondimenti',
  push_notifications_description:
    'Rimanete aggiornati con la comunità e tenete sotto controllo il vostro portafoglio.',
  push_notifications_headline: 'Consentire le notifiche push',
  stay_ahead_description:
    'Segui il tuo portafoglio e i tuoi dividendi e scopri la nostra community.',
  stay_ahead_headline: 'Stai sempre davanti\nalla curva',
};
