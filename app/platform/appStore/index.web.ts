import { outside } from '../outside';

export async function listedVersion(packageId: string): Promise<string> {
  const reply = await fetch(outside(`store?id=${packageId}`));
  return (await reply.json()).version;
}
