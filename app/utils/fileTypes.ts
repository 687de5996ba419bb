import { AppColors } from '@/theme';

interface Kind {
  /** Tests the MIME type, which phones and servers spell differently. */
  isOne: RegExp;
  /** Name in Font Awesome 4. */
  icon: string;
  color: string;
  /** MIME types by file extension. */
  types: Record<string, string>;
}

const office = 'application/vnd.openxmlformats-officedocument.';

/** The files people send each other. */
const kinds: Kind[] = [
  {
    isOne: /image/,
    icon: 'file-image-o',
    color: AppColors.deepAccent,
    types: {
      jpg: 'image/jpeg',
      jpeg: 'image/jpeg',
      png: 'image/png',
      gif: 'image/gif',
      webp: 'image/webp',
      heic: 'image/heic',
    },
  },
  {
    isOne: /video/,
    icon: 'file-video-o',
    color: AppColors.darkViolet,
    types: { mp4: 'video/mp4', mov: 'video/quicktime' },
  },
  { isOne: /pdf/, icon: 'file-pdf-o', color: AppColors.danger, types: { pdf: 'application/pdf' } },
  {
    isOne: /word/,
    icon: 'file-word-o',
    color: AppColors.blueFacebook,
    types: { doc: 'application/msword', docx: `${office}wordprocessingml.document` },
  },
  {
    isOne: /excel|sheet|csv/,
    icon: 'file-excel-o',
    color: AppColors.green,
    types: { xls: 'application/vnd.ms-excel', xlsx: `${office}spreadsheetml.sheet`, csv: 'text/csv' },
  },
  {
    isOne: /powerpoint|presentation/,
    icon: 'file-powerpoint-o',
    color: AppColors.mangoTango,
    types: { ppt: 'application/vnd.ms-powerpoint', pptx: `${office}presentationml.presentation` },
  },
  { isOne: /zip/, icon: 'file-archive-o', color: AppColors.deepGrey, types: { zip: 'application/zip' } },
  {
    isOne: /text/,
    icon: 'file-text-o',
    color: AppColors.deepGrey,
    types: { txt: 'text/plain', html: 'text/html' },
  },
];

const types: Record<string, string> = Object.assign({}, ...kinds.map(kind => kind.types));

/** What people attach beside photos. */
export const documentTypes = ['pdf', 'doc', 'docx', 'xls', 'xlsx', 'ppt', 'pptx'].map(name => types[name]);

/** MIME type by the file's extension; undefined if that is missing or unknown. */
export const typeOf = (name: string): string | undefined =>
  types[/\.(\w+)$/.exec(name)?.[1].toLowerCase() ?? ''];

/** The extension of the file an address leads to; "pdf" where that has none. */
export function extensionOf(address: string): string {
  const path = address.replace(/[?#].*$/s, '').replace(/^\w+:\/\/[^/]*/, '');
  return /\.(\w{1,8})\s*$/.exec(path.split('/').at(-1)!)?.[1] ?? 'pdf';
}

/** Icon and colour of a file. Its name is checked first, as many servers leave out the type. */
export function lookOf(name?: string | null, type?: string | null): Pick<Kind, 'icon' | 'color'> {
  const told = typeOf(name ?? '') ?? type ?? '';
  return kinds.find(({ isOne }) => isOne.test(told)) ?? { icon: 'file-o', color: AppColors.deepGrey };
}

/** The last piece of a received name, without what could lead to another folder or end an address. */
export const cleanFileName = (name: string): string =>
  name
    .split(/[\\/]/)
    .at(-1)!
    // With brackets in it, Android can't read an address.
    .replace(/[\x00-\x1f:*"<>|%#?[\]^]/g, '_')
    .replace(/^[.\s]+|\s+$/g, '')
    .replace(/^(.*?)(\.\w{1,5})?$/, (_, name, extension = '') => shortened(name) + extension) || 'tep';

/** Phones take names of 255 bytes with the extension; a Vietnamese letter has up to three. */
function shortened(name: string): string {
  let bytes = 0;
  return [...name].filter(letter => (bytes += letter < '\x80' ? 1 : 3 * letter.length) <= 240).join('');
}

/** "1,4 MB" */
export function sizeText(bytes: number): string {
  const [unit, divisor] = bytes < 1024 * 1024 ? ['KB', 1024] : ['MB', 1024 * 1024];
  const size = bytes / (divisor as number);
  return `${size.toFixed(size < 10 ? 1 : 0).replace('.', ',')} ${unit}`;
}
