/*
 * Gets an app's store version from the mock service's JSON reply.
 */
import { mockServiceUrl } from '../mockServices';

export async function listedVersion(packageId: string): Promise<string> {
  const reply = await fetch(mockServiceUrl(`store?id=${packageId}`));
  return (await reply.json()).version;
}
