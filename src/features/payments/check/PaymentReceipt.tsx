import { Detail, PaymentLayout, SuccessBox } from '@/components';
import { reset } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { SPACE_AROUND } from '@/theme/sizes';
import { SIM_CARD_TYPE } from '../constants';

const ROWS = [{ key: 'simType', label: 'نوع سیم کارت', description: SIM_CARD_TYPE[1].title }];

/** The short receipt of a top-up. */
export const PaymentReceipt = ({ route: { params } }: ScreenProps<'receiptPayment'>) => (
  <PaymentLayout
    title="رسید خرید شارژ"
    activeScroll={false}
    button
    buttonLabel="بازگشت به خانه"
    onPress={() => reset(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.home })}
  >
    {/* A notification can open any screen by its name alone. Without a top-up, no success must be shown. */}
    {params?.data && (
      <SuccessBox title="شارژ با موفقیت خریداری شد." style={{ paddingTop: SPACE_AROUND.medium }}>
        <Detail
          hasDate
          transactionDate={params.data.transactionDate}
          originKey={params.data.originKey}
          data={ROWS}
          switchButton={false}
          style={null}
        />
      </SuccessBox>
    )}
  </PaymentLayout>
);
