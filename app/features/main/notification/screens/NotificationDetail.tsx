/*
 * Shows a warning from its route params alone, with no request of its own: the title in the
 * header, message and details in one web page.
 */
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { escapeHtml, WebPage } from '@/platform/webPage';

/** Message and body scroll as one page. */
const pageOf = ({ message, details }: App.Routes['WarningDetail']) =>
  `<p style="font-size: 13px; font-weight: bold">${escapeHtml(message ?? '')}</p>${details ?? ''}`;

export default function NotificationDetail() {
  const warning = useParams<'WarningDetail'>();
  // `||` and not `??`, so that an empty title gets the fallback too.
  return (
    <FeatureScreen title={warning.title || 'Notification'}>
      <WebPage html={pageOf(warning)} />
    </FeatureScreen>
  );
}
