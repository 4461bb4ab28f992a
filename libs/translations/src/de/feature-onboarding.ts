export const featureOnboarding = {
  lets_go: 'Loslegen',
  next: 'Weiter',
  portfolio_description_0:
    'In einer kurzen Einführung erfährst Du jetzt, wie Du korvane am Besten nutzt.',
  portfolio_description_1:
    'Importiere alle Deine Portfolios und korvane erstellt automatisch einen aggregierten Überblick Deiner Investitionen.',
  portfolio_description_2:
    'Klicke auf den blauen Button auf Deinem Dashboard, um eine Transaktion hinzuzufügen oder ein neues Portfolio zu erstellen.',
  portfolio_description_3:
    'Durch einen Klick auf „mehr anzeigen" erhältst Du alle relevanten KPIs und Analysen.',
  portfolio_description_4:
    'Überarbeite oder lösche Transaktionen, indem du nach links wischst oder auf die jeweilige Transaktion drückst.',
  portfolio_title_0: 'Hallo! Willkommen in Deinem Portfolio.',
  portfolio_title_1: 'Aggregiere Deine Accounts',
  portfolio_title_2: 'Füge alle Assets hinzu',
  portfolio_title_3: 'Detaillierte KPIs',
  portfolio_title_4: 'Transaktionen editieren',
  post_creation_description_0: 'Teile deine Trades und lerne gemeinsam mit der Community',
  post_creation_description_1:
    'Hole dir  Feedback von erfahrenen Investoren oder inspiriere andere mit deinem Portfolio.',
  post_creation_description_2:
    'Füge einen Hashtag hinzu oder verknüpfe deinen Beitrag mit einem bestimmten Asset in dem du dieses mit dem Ticker ($) erwähnst.',
  post_creation_title_0: 'Fügen einen Trade zu deinem Beitrag hinzu',
  post_creation_title_1: 'Teile dein Portfolio',
  post_creation_title_2: 'Erhöhe die Reichweite deines Beitrags',
  start: 'Start',
};
