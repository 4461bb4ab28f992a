export const rewind = {
  banner_description: 'Check out your 2023 Rewind!',
  banner_title: 'korvane rewind',
  bottom_sheet_action_text: 'Go to settings',
  bottom_sheet_description:
    'We will not show the banner of korvane rewind on your dashboard anymore but you can always find it in your personal settings until January 1st',
  bottom_sheet_title: 'korvane rewind 2023',
  fetch_error: 'Something went wrong.',
  generation_completed: 'Your korvane rewind is ready!',
  loader_failed: "Rewind couldn't be loaded",
  loader_step_1: 'korvane rewind 2023 - Here we go!',
  loader_step_2: 'It has been a truly crazy year but we did it together',
  loader_step_3: 'Remember to share even your worst moment with friends!',
  loader_step_4: 'Creating your personalised cards',
  page_share: 'Share',
  page_title: 'korvane rewind',
  retry: 'Try again',
  share_image_title: 'Share your korvane rewind ',
};
