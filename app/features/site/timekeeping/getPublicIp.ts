import { EnvConfig } from '@/config/EnvConfig';
import { Failure } from '@/services/normalizeError';
import { withTimeout } from '@/services/timeouts';

/** Whoever stands at the entrance waits for it. */
const TIMEOUT = 15_000;

/**
 * The address under which the phone's network is seen from outside. The service that tells it is nobody's back end: it
 * gets a plain question, and may answer as it likes.
 */
export async function getPublicIp(): Promise<string> {
  const abandoned = new AbortController();
  const ask = async () => {
    // One from before may be that of another network.
    const reply = await fetch(EnvConfig.IP_ECHO_URL, { cache: 'no-store', signal: abandoned.signal });
    return reply.ok && (await reply.text()).trim();
  };
  try {
    const address = await withTimeout(ask(), TIMEOUT, abandoned);
    if (address !== false) return address;
  } catch {
    // Told below.
  }
  throw new Failure('', 'Chưa biết điện thoại đang ở mạng nào. Vui lòng kiểm tra kết nối và thử lại.');
}
