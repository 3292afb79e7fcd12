/** The frame of every web page: readable in a phone's web view, and in a browser window. */
export function layout(
  title: string,
  body: string,
  options: { accent?: string; picture?: string } = {},
): string {
  // The accent colours the header, the subheadings and the buttons alike. Without a picture the
  // header is just the title on that colour.
  const { accent = '#12443c', picture } = options;
  // The title, which appears twice, and the body go in as HTML, so callers escape plain text
  // beforehand.
  return `<!doctype html>
<html lang="fi">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { margin: 0; font: 16px/1.55 system-ui, -apple-system, "Segoe UI", Roboto, sans-serif; color: #1b2333; background: #fff; }
  header { background: ${accent}; color: #fff; }
  header img { display: block; width: 100%; height: 210px; object-fit: cover; }
  header h1 { margin: 0; padding: 18px 20px; font-size: 26px; line-height: 1.2; }
  main { max-width: 640px; margin: 0 auto; padding: 8px 20px 40px; }
  h2 { margin: 28px 0 6px; font-size: 19px; color: ${accent}; }
  p, ul, ol { margin: 0 0 12px; }
  ul, ol { padding-left: 22px; }
  li { margin-bottom: 6px; }
  small { color: #5b6478; }
  table { width: 100%; border-collapse: collapse; }
  td, th { padding: 10px 4px; border-bottom: 1px solid #e3e6ec; text-align: left; vertical-align: top; }
  button { width: 100%; padding: 16px; border: 0; border-radius: 10px; background: ${accent}; color: #fff; font: 600 17px system-ui, sans-serif; }
  button:active { opacity: .8; }
</style>
</head>
<body>
<header>${picture ? `<img src="${picture}" alt="">` : ''}<h1>${title}</h1></header>
<main>
${body}
</main>
</body>
</html>`;
}

export function escapeHtml(text: string): string {
  // One pass over the text, so the & of a new code isn't escaped again: "<" becomes "&#60;".
  // Single quotes stay, so an attribute that holds the result needs double quotes.
  return text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);
}

export function paragraphs(text: string): string {
  // A blank line parts paragraphs; a single line break stays inside one, where HTML shows it as a
  // space. Empty text gives one empty paragraph.
  return text
    .split('\n\n')
    .map(paragraph => `<p>${escapeHtml(paragraph)}</p>`)
    .join('\n');
}
