/*
 * Shows a bought credit report: the score, the customer's identity and a button that opens the
 * report's file. The report comes ready in the route's parameters, while the customer's details
 * are loaded here, so a failure there spoils only the identity block and leaves score and file
 * usable. `report.ts` turns both sources into what is displayed.
 */
import { StyleSheet, View } from 'react-native';
import {
  Bar,
  CustomText,
  Details,
  ErrorWidgetContainer,
  FormContainer,
  GeneralInfoBox,
  PaymentLayout,
  Phrase,
  ScoringBorder,
} from '@/components';
import { useCloseBeneath } from '@/core/hooks/useCloseBeneath';
import { useLoad } from '@/core/hooks/useLoad';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { quietly } from '@/core/net/quietly';
import { UserApi } from '@/core/net/UserApi';
import { openOutside } from '@/core/openOutside';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { CreditReport } from './api';
import { calculateScore, identityRows, scoreOf } from './report';

/**
 * The page that sells the report, which has no place beneath one that is already bought. Declared
 * outside the component, so that the hook gets the same array at each render.
 */
const FEE_PAGES = [ROUTE_NAMES.rankingOfIraniansContainer];

/** Without an error toast, which would appear over the report that the customer has just paid for. */
const getCustomer = () => quietly(async () => (await UserApi.getWhoAmI()).data);

/**
 * `??` keeps a score of 0 as a figure; only a missing one reads as unknown. `calculateScore` is
 * called in both cases and has to cope with undefined. The large grade is set left to right, since
 * in right-to-left text a sign after Latin letters would move to their other side.
 */
const Score = ({ score }: { score?: number }) => (
  <FormContainer style={styles.score}>
    <ScoringBorder />
    <CustomText thin centred>
      {'رتبه اعتبار سنجی شما در سامانه ایرانیان '}
      <Phrase style={styles.figure}>{score ?? 'نامشخص'}</Phrase>
      {' می‌باشد  '}
    </CustomText>
    <View>
      <CustomText
        textMessage={calculateScore(score)}
        fontFamily={VazirFont.bold}
        fontSize={60}
        color={Colors.button}
        writingDirection="ltr"
        centred
      />
      <CustomText textMessage="رتبه اعتباری شما" thin color={Colors.button} centred />
    </View>
  </FormContainer>
);

const Identity = ({ report }: { report: CreditReport }) => {
  const { data: customer, loading, reload } = useLoad(getCustomer);
  // No customer and no loading means that the request failed. Checked before the block below,
  // whose bars would otherwise suggest that something is still on its way.
  if (!customer && !loading) return <ErrorWidgetContainer missing="مشخصات شما" getData={() => void reload()} />;
  // Four bars hold the place during loading. Their widths serve as keys too, so they must differ
  // from each other. Once there is a customer, a reload leaves the details in place.
  return (
    <FormContainer style={styles.identity}>
      {customer ? (
        <Details details={identityRows(customer, report)} titleFlex={2} valueFlex={3} />
      ) : (
        (['70%', '50%', '60%', '45%'] as const).map((width) => <Bar key={width} width={width} height={14} />)
      )}
    </FormContainer>
  );
};

/** A credit report that was bought, now or within the week. */
export const RankingOfIraniansFinal = ({ route }: ScreenProps<'rankingOfIraniansFinal'>) => {
  const { data: report } = route.params;
  // Undefined if the report or its link is missing. The score then still appears, but the button
  // is disabled, and the check in `onPress` also assures the compiler that there is a link to
  // open.
  const link = report?.link;
  useCloseBeneath(FEE_PAGES);
  return (
    <PaymentLayout
      title="تسهیلات"
      hasBack
      button
      buttonLabel="دریافت فایل اعتبارسنجی "
      disabled={!link}
      onPress={() => link && openOutside(link)}
    >
      <GeneralInfoBox
        scale={0.8}
        message="در نظر داشته باشید که اعتبار این گزارش به مدت یک هفته می باشد. ضمنا بابت استعلام مبلغ ۱۰ هزار تومان از حساب فرد کسر می گردد."
      />
      <Score score={scoreOf(report)} />
      <Identity report={report} />
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  score: { gap: SPACE_AROUND.xSmall, marginBottom: SPACE_AROUND.medium },
  figure: { fontFamily: IranSans.bold, fontSize: FontSize.medium, color: Colors.secondary },
  identity: { gap: SPACE_AROUND.medium },
});
