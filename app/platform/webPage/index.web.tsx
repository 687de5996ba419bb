import { pageOf, type PageSource } from './page';

export { escapeHtml } from './page';

const frame = { border: 0, flex: 1, width: '100%' };

export const WebPage = ({ url, html }: PageSource) =>
  html === undefined ? (
    <iframe src={url} title="Trang web" style={frame} />
  ) : (
    <iframe srcDoc={pageOf(html)} sandbox="" title="Nội dung" style={frame} />
  );
