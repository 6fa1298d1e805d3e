import { memo, useCallback } from 'react';
import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Phrase } from '@/components/text/Phrase';
import { useLoad } from '@/core/hooks/useLoad';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { Blocks } from './Blocks';

interface Props {
  body?: string;
  /** Of plain text; headings and marked words have their own. */
  fontFamily?: string;
  fontSize?: number;
}

const Page = ({ body, fontFamily = VazirFont.medium, fontSize = FontSize.small }: Props & { body: string }) => {
  const read = useCallback(async () => (await import('./parse')).parseHtml(body), [body]);
  const { data, failed, reload } = useLoad(read);
  if (failed) {
    return (
      <CustomText fontSize={fontSize}>
        متن بارگذاری نشد.{' '}
        <Phrase onPress={() => void reload()} style={{ color: Colors.secondary }}>
          تلاش دوباره
        </Phrase>
      </CustomText>
    );
  }
  return <View>{data && <Blocks blocks={data} look={{ fontFamily, fontSize }} />}</View>;
};

/**
 * Draws a page of the bank in the app's own texts. Only known tags are drawn and only links to pages, numbers and
 * mail addresses open; nothing of a page ever runs.
 */
export const HtmlRenderer = memo(({ body, ...look }: Props) => (body ? <Page body={body} {...look} /> : null));
