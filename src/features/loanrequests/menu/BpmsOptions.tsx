/*
 * Shows the menu of loan services, limited to what the customer may do. The entries are a constant
 * table that pairs each text and icon with a permission and a function that opens the page. On
 * each render the table is filtered by the permissions in the store, and the rest is drawn as rows
 * that call `open` when pressed.
 */
import { FlatList, MenuRow, TourGuideAuxiliary, TourGuideElements } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { BPMS_TYPES } from '@/core/constants/services';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { mayBeDone } from '@/core/util/permissions';
import { BPMSLayout } from '../BPMSLayout';

const { bpmsOptions: tour } = TourGuideElements;

/**
 * The order here is the order on the page, since filtering keeps it. An entry needs its own
 * permission, or it would appear and vanish together with another one.
 */
const BPMS_OPTIONS = [
  {
    id: 1,
    title: 'درخواست تسهیلات',
    description: 'درخواست تسهیلات و مشاهده‌ وضعیت درخواست‌ها.',
    icon: 'AddLoanColor',
    permission: PERMISSION_KEYS.CREATE_LOAN_REQUEST,
    tourGuideElementName: tour.bpms,
    // The only entry that passes parameters: the `bpms` page serves several types, so it is told
    // to open loans.
    open: () => navigate(ROUTE_NAMES.bpms, BPMS_TYPES.LOAN),
  },
  {
    id: 2,
    title: 'تسهیلات فعال',
    description: 'مشاهده تسهیلات فعال (مبلغ قسط، مدت‌زمان تسویه و ...).',
    icon: 'LoanListColor',
    permission: PERMISSION_KEYS.VIEW_LOANS_LIST,
    tourGuideElementName: tour.listOfFacilities,
    open: () => navigate(ROUTE_NAMES.listOfFacilities),
  },
  {
    id: 3,
    title: 'پرداخت قسط دیگران',
    description: 'پرداخت قسط دوستان و آشنایان با شماره تسهیلات.',
    icon: 'OtherLoanColor',
    permission: PERMISSION_KEYS.GET_LOAN_INFO,
    tourGuideElementName: tour.loanOfThirdParty,
    open: () => navigate(ROUTE_NAMES.loanOfThirdParty),
  },
  {
    id: 4,
    title: 'پرداخت قسط با شماره شبا',
    description: 'پرداخت قسط خود یا دیگران با شماره شبا.',
    icon: 'LoanSheba',
    permission: PERMISSION_KEYS.GET_LOAN_INFO_WITH_IBAN,
    tourGuideElementName: tour.loanWithSheba,
    open: () => navigate(ROUTE_NAMES.loanWithSheba),
  },
];

/**
 * Defined outside the page, so the list gets the same template on every render.
 */
const Option = ({ item: { icon, title, description, open } }: { item: (typeof BPMS_OPTIONS)[number] }) => (
  <MenuRow icon={icon} title={title} subtitle={description} onPress={open} />
);

export const BpmsOptions = () => {
  const permissions = useAppSelector((state) => state.user.permissions);
  // Depends on the store's permissions, so the menu follows when they change. If none of them is
  // granted, the list gets an empty array.
  const options = BPMS_OPTIONS.filter(({ permission }) => mayBeDone(permission, permissions));
  return (
    <BPMSLayout title="تسهیلات" hasBack>
      <TourGuideAuxiliary />
      <FlatList.CommonList data={options} itemTemplate={Option} left={0} />
    </BPMSLayout>
  );
};
