import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { escapeHtml, WebPage } from '@/platform/webPage';
import { AppColors } from '@/theme';

/** Message and body scroll as one page. A warning without a body shows all that came with it. */
function pageOf(warning: App.Routes['WarningDetail']) {
  const { message, details } = warning;
  const everything = `<p style="color: ${AppColors.darkViolet}">${escapeHtml(JSON.stringify(warning))}</p>`;
  return `<p style="font-size: 13px; font-weight: bold">${escapeHtml(message ?? '')}</p>${details || everything}`;
}

export default function NotificationDetail() {
  const warning = useParams<'WarningDetail'>();
  return (
    <FeatureScreen title={warning.title || 'Notification'}>
      <WebPage html={pageOf(warning)} />
    </FeatureScreen>
  );
}
