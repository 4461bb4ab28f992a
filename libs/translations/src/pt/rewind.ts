export const rewind = {
  banner_description: 'Veja o seu Rewind 2023!',
  banner_title: 'Rebobinar o korvane',
  bottom_sheet_action_text: 'Ir para as definições',
  bottom_sheet_description:
    'Deixaremos de mostrar a faixa do korvane rewind no seu painel de controlo, mas pode encontrá-la sempre nas suas definições pessoais até 1 de janeiro',
  bottom_sheet_title: 'Korvane rewind 2023',
  card_best_asset: 'O meu melhor ativo',
  card_community_comparison: 'A comunidade e eu',
  card_dividends_chart: 'Os meus dividendos',
  card_performance: 'A minha rentabilidade',
  nothing_yet: 'Ainda não há nada para rever',
  page_share: 'Partilhar',
  page_title: 'Rebobinar o korvane',
  share_image_title: 'Partilhe o seu korvane rewind ',
};
