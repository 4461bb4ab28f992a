import { type Campaign, campaigns } from '../activities/campaigns.ts';
import { type Route, sendDrawing, sendHtml } from '../http/router.ts';
import { escapeHtml, renderPage } from '../pages/template.ts';

const PATH = '/advertisers/';

/** The logos of the companies, and the pages that their advertisements open. */
export const advertiserPages: Route[] = [
  [
    'GET',
    `${PATH}*`,
    (_, response, path) => {
      const [, id, isSign] = path.match(/^\/advertisers\/(\d+)(\.svg)?$/) ?? [];
      const campaign = campaigns.find((other) => String(other.id) === id);
      if (isSign || !campaign) {
        return sendDrawing(response, path, campaign && drawSign(campaign));
      }
      sendHtml(response, 200, renderPage(campaign.advertiser, welcome(campaign)));
    },
  ],
];

function welcome({ advertiser, link_description }: Campaign): string {
  return `<h1>${escapeHtml(advertiser)}</h1>
<p>${escapeHtml(link_description)}.</p>
<p><small>This company is invented. A real one would present itself on this page.</small></p>`;
}

function drawSign({ advertiser, colour }: Campaign): string {
  const letter = advertiser.replace(/^The /, '').charAt(0);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="230" height="230" viewBox="0 0 100 100"><rect width="100" height="100" fill="${colour}"/><circle cx="50" cy="50" r="31" fill="#fff" fill-opacity=".16"/><text x="50" y="67" fill="#fff" font-family="Inter, system-ui, sans-serif" font-size="48" font-weight="700" text-anchor="middle">${letter}</text></svg>`;
}
