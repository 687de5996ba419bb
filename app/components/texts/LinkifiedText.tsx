import { type StyleProp, Text, type TextStyle } from 'react-native';

import { openLink } from '@/platform/links';
import { AppColors } from '@/theme';
import { asText } from '@/utils/common';

interface Props {
  children?: string | null;
  style?: StyleProp<TextStyle>;
  linkColor?: string;
}

/** Words that are web addresses, kept by `split` at every other place. */
const ADDRESS = /((?<!\S)https?:\/\S*)/i;

/** A text in which web addresses can be pressed. */
export const LinkifiedText = ({ children, style, linkColor = AppColors.secondary2 }: Props) => (
  <Text style={style}>
    {asText(children)
      .split(ADDRESS)
      .map((part, index) =>
        index % 2 ? (
          <Text key={index} style={{ color: linkColor }} onPress={() => openLink(part)} role="link">
            {part}
          </Text>
        ) : (
          part
        ),
      )}
  </Text>
);
