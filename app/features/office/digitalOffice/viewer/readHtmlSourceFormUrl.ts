import axios from 'axios';

/** A page as text; one that tells of an error is a failure. Nobody's sign-in goes along. */
export async function readHtmlSourceFormUrl(address: string): Promise<string> {
  const { data } = await axios.get<string>(address, {
    responseType: 'text',
    timeout: 60_000,
    withCredentials: false,
  });
  return data;
}
