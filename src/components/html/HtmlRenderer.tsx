import { memo, useCallback } from 'react';
import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Phrase } from '@/components/text/Phrase';
import { useLastKnown } from '@/core/hooks/useLastKnown';
import { useLoad } from '@/core/hooks/useLoad';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { Blocks } from './Blocks';

interface Props {
  body?: string;
  /** The font of plain text; headings and bold or thin text have their own. */
  fontFamily?: string;
  fontSize?: number;
}

const Page = ({ body, fontFamily = VazirFont.medium, fontSize = FontSize.small }: Props & { body: string }) => {
  const read = useCallback(async () => (await import('./parse')).parseHtml(body), [body]);
  const { data, failed, reload } = useLoad(read);
  // A new text replaces the old one without an empty frame in between.
  const blocks = useLastKnown(data);
  if (failed) {
    return (
      <CustomText fontSize={fontSize}>
        متن دریافت نشد.{' '}
        <Phrase onPress={() => void reload()} style={{ color: Colors.secondary }}>
          تلاش دوباره
        </Phrase>
      </CustomText>
    );
  }
  return <View>{blocks && <Blocks blocks={blocks} look={{ fontFamily, fontSize }} />}</View>;
};

/**
 * Renders a page from the bank with the app's own components. Only known tags are rendered, only links to pages,
 * telephone numbers and mail addresses open, and no script of a page ever runs.
 */
export const HtmlRenderer = memo(({ body, ...look }: Props) => (body ? <Page body={body} {...look} /> : null));
