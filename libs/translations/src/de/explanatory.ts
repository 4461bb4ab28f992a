export const explanatory = {
  all_investments_description:
    'Kluge finanzielle Entscheidungen beginnen mit einem Überblick über Dein Vermögen.',
  all_investments_headline: 'Alle Assets an\neinem Ort',
  better_together_description:
    'Schließe Dich anderen Anlegern auf ihrem Weg zur finanziellen Freiheit an.',
  better_together_headline: 'Gemeinsam \nbesser investieren',
  more_insights_description:
    'Erhalte detaillierte Einblicke in Dein Portfolio. Von Dividenden bis zur Vermögensallokation - Alles ist abgedeckt.',
  more_insights_headline: 'Tiefere Einblicke',
  push_notifications_description:
    'Bleibe auf dem Laufenden worüber die Community diskutiert und behalte den Überblick über Dein Portfolio.',
  push_notifications_headline: 'Push-Benachrichtigung',
  stay_ahead_description:
    'Verfolge Deiner Portfolio und Deine Dividenden und sei Teil der Community.',
  stay_ahead_headline: 'Sei immer einen Schritt voraus',
};
