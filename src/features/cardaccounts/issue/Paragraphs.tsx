import { CustomText } from '@/components';

/** The text of a contract or of rules. Each line is a paragraph. */
export const Paragraphs = ({ text }: { text: string }) =>
  text.split(/\n+/).map((line) => <CustomText key={line} textMessage={line} thin />);
