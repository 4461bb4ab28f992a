export const rewind = {
  banner_description: 'Sieh Dir jetzt Deinen 2023 Rewind an!',
  banner_title: 'korvane Rewind',
  bottom_sheet_action_text: 'Zu den Einstellungen',
  bottom_sheet_description:
    'Wir werden das Banner von korvane rewind nicht mehr auf Deinem Dashboard anzeigen, aber Du kannst es bis zum 1. Januar immer in Deinen persönlichen Einstellungen finden.',
  bottom_sheet_title: 'korvane Rücklauf 2023',
  fetch_error: 'Etwas ist schief gelaufen. ',
  generation_completed: 'Dein korvane Rewind ist fertig! ',
  loader_failed: 'Rewind konnte nicht geladen werden',
  loader_step_1: 'korvane rewind 2023 - Auf gehts! ',
  loader_step_2: '2023 war ein verrücktes Jahr!',
  loader_step_3: 'Teile gute und schlechte Momente mit Deinen Freunden!',
  loader_step_4: 'Deine Rewind wird erstellt',
  page_share: 'Teilen',
  page_title: 'korvane Rewind',
  retry: 'Erneut probieren.',
  share_image_title: 'Teile jetzt Deinen korvane Rewind ',
};
