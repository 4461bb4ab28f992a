export const rewind = {
  banner_description: 'Guarda il tuo Rewind 2023!',
  banner_title: 'korvane rewind',
  bottom_sheet_action_text: 'Vai alle impostazioni',
  bottom_sheet_description:
    'Non mostreremo più il banner di korvane rewind nella tua dashboard, ma puoi sempre trovarlo nelle impostazioni personali fino al 1° gennaio.',
  bottom_sheet_title: 'korvane rewind 2023',
  card_best_asset: 'Il mio titolo migliore',
  card_community_comparison: 'Io e la community',
  card_dividends_chart: 'I miei dividendi',
  card_performance: 'Il mio rendimento',
  nothing_yet: 'Non c’è ancora nulla da ripercorrere',
  page_share: 'Condividi',
  page_title: 'korvane rewind',
  share_image_title: 'Condividi il tuo korvane rewind ',
};
