const ENTITIES: Record<string, string> = { '"': '&quot;', '&': '&amp;', '<': '&lt;' };

/** Escapes a text for use in HTML. */
export function escapeHtml(text: string): string {
  return text.replace(/["&<]/g, (sign) => ENTITIES[sign] ?? sign);
}

/** A page with one column, in the light or dark theme of the browser. */
export function renderPage(title: string, content: string): string {
  return `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<meta name="color-scheme" content="light dark">
<title>${escapeHtml(title)} · Korvane</title>
<style>
@font-face { font-family: Inter; src: url(/mobile-fonts/fonts/Inter-Regular.woff2); }
@font-face { font-family: Inter; font-weight: bold; src: url(/mobile-fonts/fonts/Inter-Bold.woff2); }
:root {
  --back: light-dark(#fff, #000);
  --card: light-dark(#f2f2f2, #212122);
  --link: light-dark(#253bbd, #8c9dff);
  --quiet: light-dark(#6b6a6a, #999);
  --text: light-dark(#212122, #f2f2f2);
}
body {
  max-width: 38rem;
  margin: 0 auto;
  padding: 40px 24px 64px;
  background: var(--back);
  color: var(--text);
  font: 16px/1.6 Inter, system-ui, sans-serif;
  overflow-wrap: anywhere;
}
h1 { margin: 0 0 24px; font-size: 28px; line-height: 1.25; text-wrap: balance; }
h2 { margin: 32px 0 8px; font-size: 18px; }
p { margin: 0 0 16px; }
a { color: var(--link); }
small { color: var(--quiet); font-size: 14px; }
article, button {
  display: block;
  box-sizing: border-box;
  width: 100%;
  margin: 0 0 12px;
  padding: 16px;
  border: 0;
  border-radius: 12px;
  background: var(--card);
  color: inherit;
  font: inherit;
  text-align: left;
}
article { white-space: pre-line; }
button { cursor: pointer; }
button:hover, button:focus-visible { outline: 2px solid var(--link); }
button small { display: block; }
</style>
</head>
<body>
${content}
</body>
</html>
`;
}
