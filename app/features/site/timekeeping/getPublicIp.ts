import { EnvConfig } from '@/config/EnvConfig';
import { Failure } from '@/services/normalizeError';
import { withTimeout } from '@/services/timeouts';

/** In ms; short, as the user is waiting at the entrance. */
const TIMEOUT = 15_000;

/**
 * Returns the public IP address of the phone's network. An external service provides it, so this is a plain
 * `fetch` without the app's headers and checks.
 */
export async function getPublicIp(): Promise<string> {
  const abandoned = new AbortController();
  const ask = async () => {
    // A cached response might be the address of another network.
    const reply = await fetch(EnvConfig.IP_ECHO_URL, { cache: 'no-store', signal: abandoned.signal });
    return reply.ok && (await reply.text()).trim();
  };
  try {
    const address = await withTimeout(ask(), TIMEOUT, abandoned);
    if (address !== false) return address;
  } catch {
    // Reported below.
  }
  throw new Failure('', 'Chưa biết điện thoại đang ở mạng nào. Vui lòng kiểm tra kết nối và thử lại.');
}
