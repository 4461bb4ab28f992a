export const rewind = {
  banner_description: '¡Echa un vistazo a tu 2023 Rewind!',
  banner_title: 'korvane rewind',
  bottom_sheet_action_text: 'Ir a la configuración',
  bottom_sheet_description:
    'Ya no mostraremos el banner de korvane rewind en tu panel de control, pero siempre podrás encontrarlo en tu configuración personal hasta el 1 de enero.',
  bottom_sheet_title: 'korvane rebobina 2023',
  card_best_asset: 'Mi mejor activo',
  card_community_comparison: 'La comunidad y yo',
  card_dividends_chart: 'Mis dividendos',
  card_performance: 'Mi rentabilidad',
  nothing_yet: 'Todavía no hay nada que repasar',
  page_share: 'Compartir',
  page_title: 'korvane rewind',
  share_image_title: 'Comparte tu korvane rewind ',
};
