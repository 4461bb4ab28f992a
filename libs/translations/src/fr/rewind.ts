export const rewind = {
  banner_description: 'Découvrez votre Rewind 2023!',
  banner_title: 'korvane rewind',
  bottom_sheet_action_text: 'Aller dans les paramètres',
  bottom_sheet_description:
    "Nous n'afficherons plus la bannière de korvane rewind sur votre tableau de bord mais vous pouvez toujours la trouver dans vos paramètres personnels jusqu'au 1er janvier.",
  bottom_sheet_title: 'korvane Rewind 2023',
  card_best_asset: 'Mon meilleur actif',
  card_community_comparison: 'La communauté et moi',
  card_dividends_chart: 'Mes dividendes',
  card_performance: 'Mon rendement',
  nothing_yet: 'Il n’y a encore rien à passer en revue',
  page_share: 'Partager',
  page_title: 'korvane Rewind',
  share_image_title: 'Partagez votre korvane rewind ',
};
