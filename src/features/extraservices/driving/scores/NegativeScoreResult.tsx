import { StyleSheet, View } from 'react-native';
import { CustomText, Details, FormContainer } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { NegativeScoreAnswer } from '../api';
import { scoreText } from './score';

export const NEGATIVE_SCORE_LABEL = 'نمره منفی گواهینامه';

export const negativeScoreOf = ({ NegativeScore }: NegativeScoreAnswer) => scoreText(NegativeScore) || 'نامشخص';

interface Props {
  answer: NegativeScoreAnswer;
  date?: string;
}

export const NegativeScoreResult = ({ answer, date }: Props) => (
  <FormContainer style={styles.card}>
    <View accessible testID="negativeScore" style={styles.score}>
      <CustomText
        textMessage={negativeScoreOf(answer)}
        fontFamily={IranSans.demiBold}
        fontSize={scoreText(answer.NegativeScore) ? 48 : FontSize.xLarge}
      />
      <CustomText {...SmallPrint} textMessage={NEGATIVE_SCORE_LABEL} centred />
    </View>
    <View style={styles.rows}>
      <Details
        direction="column"
        style={styles.row}
        details={[
          { name: 'شماره گواهینامه', value: String(answer.LicenseNumber ?? '') },
          { name: 'تاریخ استعلام', value: date },
        ]}
      />
    </View>
  </FormContainer>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: SPACE_AROUND.medium },
  score: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: INNER_CARD_SPACE.medium,
    borderRadius: ROUND.small,
    backgroundColor: Colors.background,
  },
  rows: { flex: 1, justifyContent: 'center' },
  row: { paddingVertical: INNER_CARD_SPACE.xSmall },
});
