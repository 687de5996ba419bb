import axios from 'axios';

/** Loads a page as text, without the user's credentials. Fails if the response is an error. */
export async function readHtmlSourceFormUrl(address: string): Promise<string> {
  const { data } = await axios.get<string>(address, {
    responseType: 'text',
    timeout: 60_000,
    withCredentials: false,
  });
  return data;
}
