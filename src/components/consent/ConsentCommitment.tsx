/*
 * Shows a checkbox with either the caller's sentence or a fixed one that links to a fund's
 * documents. An empty `text` counts as none. The caller's sentence goes to `Consent` as text, so a
 * press on it ticks the box; the fixed one goes in as children, so its links can be pressed
 * without consenting.
 */
import { StyleSheet } from 'react-native';
import { TextWithHighLight } from '@/components/text/TextWithHighLight';
import { openOutside } from '@/core/openOutside';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { Consent, type ConsentProps } from './Consent';

interface Props extends ConsentProps {
  /** The addresses of the fund's articles and of its prospectus. */
  urls?: { baseConsentUrl?: string; prospectConsentUrl?: string };
  backgroundColor?: string;
}

/**
 * The two question marks are the places of the two links below.
 */
const FUND_CONSENT = 'مشتری متعهد می‌گردد کلیه مفاد?،?و ریسک‌های احتمالی مندرج در مستندات مذکور را پذیرفته است.';

/**
 * Without an address the words are still shown, but get no `onPress`.
 */
const link = (text: string, address: string | undefined) => ({
  text,
  onPress: address ? () => void openOutside(address) : undefined,
});

/** The consent to a fund's documents, or to the sentence in `text`. */
export const ConsentCommitment = ({ urls, text, style = styles.spaced, ...consent }: Props) => (
  <Consent {...consent} text={text} style={[styles.row, style]}>
    {text ? undefined : (
      <TextWithHighLight
        text={FUND_CONSENT}
        textHighLights={[link(' اساسنامه', urls?.baseConsentUrl), link(' امیدنامه ', urls?.prospectConsentUrl)]}
        boldStyle={styles.link}
        fontFamily={VazirFont.thin}
        fontSize={FontSize.small}
      />
    )}
  </Consent>
);

/**
 * `spaced` is just the default for `style`, so a caller's style replaces it, while `row` stays.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: SPACE_AROUND.medium },
  spaced: { marginBottom: SPACE_AROUND.medium },
  link: { color: Colors.secondary, fontFamily: VazirFont.medium },
});
