import { EnvConfig } from '@/config/EnvConfig';

/** The address under which the phone's network is seen from outside. */
export async function getPublicIp(address = EnvConfig.IP_ECHO_URL): Promise<string> {
  try {
    return await (await fetch(address)).text();
  } catch {
    throw new Error('Unable to get IP address.');
  }
}
