import { CustomText } from '@/components';
import { VazirFont } from '@/theme/fonts';

/** A contract or rules, a paragraph to a line. */
export const Paragraphs = ({ text }: { text: string }) =>
  text.split(/\n+/).map((line) => <CustomText key={line} textMessage={line} fontFamily={VazirFont.thin} />);
