import type { ReactNode } from 'react';
import { LoadingInteraction } from '@/components/lottie/LoadingInteraction';
import { Frame } from './Frame';
import { TransferBar, type TransferBarProps } from './TransferBar';
import { FormButtons, ReceiptButtons, type FormButtonsProps, type ReceiptButtonsProps } from './TransferButtons';
import { useSubmissions } from './useSubmissions';

type Buttons = ({ screen?: undefined } & FormButtonsProps) | ({ screen: 'receipt' } & ReceiptButtonsProps);

type Props = TransferBarProps &
  Buttons & {
    scrollable?: boolean;
    hasTab?: boolean;
    loading?: boolean;
    children?: ReactNode;
  };

/** The least space between the focused field and the buttons above the keyboard. */
const FIELD_GAP = 40;

const buttonsOf = (props: Buttons, loading: boolean, check: () => boolean) => {
  if (props.screen === 'receipt') return <ReceiptButtons {...props} />;
  return (props.hasButton || props.share) && <FormButtons {...props} checkValidation={check} loading={loading} />;
};

/** The layout of the pages on which money is sent and, with `screen="receipt"`, of their receipts. */
export const TransferLayout = ({ scrollable = true, hasTab = false, loading = false, children, ...props }: Props) => {
  const { submissions, check } = useSubmissions(props.screen ? undefined : props.checkValidation);
  return (
    <Frame
      bar={props.header && <TransferBar {...props} />}
      scroll={scrollable && { bottomOffset: FIELD_GAP, submissions }}
      footer={buttonsOf(props, loading, check)}
      hasTab={hasTab}
      overlay={<LoadingInteraction loading={loading} />}
    >
      {children}
    </Frame>
  );
};
