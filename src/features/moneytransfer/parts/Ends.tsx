import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DashDivider, FormContainer } from '@/components';
import type { Contact } from '@/core/types/contact';
import type { TransferSource } from '@/core/types/transfer';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { SelectedParty } from './SelectedParty';

interface Props {
  source: TransferSource;
  destination: Contact;
  /** A third row. */
  children?: ReactNode;
}

/** The card that shows who pays and who is paid. */
export const Ends = ({ source, destination, children }: Props) => (
  <FormContainer style={styles.card}>
    <SelectedParty type="source" item={source} title="برداشت از" subtitle="مبدأ" />
    <DashDivider />
    <SelectedParty type="destination" item={destination} title="واریز به" subtitle="مقصد" />
    {!!children && <DashDivider />}
    {children}
  </FormContainer>
);

const styles = StyleSheet.create({
  card: { gap: INNER_CARD_SPACE.xxSmall, paddingVertical: INNER_CARD_SPACE.xSmall },
});
