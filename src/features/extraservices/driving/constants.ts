/*
 * Holds the texts, tags and field names that the driving screens share. The field tables feed both
 * the labels of the inputs and the validators, which find a value by its `name`. The list of
 * services ties each menu row to the screen it opens and to the permission it needs.
 */
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';

export const OFFENCE_ICON = 'DrivingOffensesBill';

/**
 * The list of offences recognises paid rows by comparing with this very object. A copy with the
 * same content would not count as paid, and its amount would stay in the total.
 */
export const PAY_TAG = { color: 'GREEN', label: 'پرداخت شده' } as const;
/** The tag for an offence whose payment may have succeeded: the answer was lost, or didn't contain the result. */
export const DOUBT_TAG = { color: 'GRAY', label: 'نامشخص' } as const;

/**
 * Each `name` has to equal the property of the inquiry's body that it stands for, as the
 * validator's results are read under the same names.
 */
export const FIELDS = {
  phoneNumber: { name: 'phoneNumber', label: 'شماره همراه مالک خودرو' },
  nationalCode: { name: 'nationalCode', label: 'کد ملی مالک خودرو' },
  plateNumber: { name: 'plateNumber', label: 'شماره پلاک' },
} as const;

export const FIELDS_NEGATIVE_POINTS = {
  phoneNumber: { name: 'phoneNumber', label: 'شماره همراه دارنده گواهینامه' },
  nationalCode: { name: 'nationalCode', label: 'کد ملی دارنده گواهینامه' },
  licenseNumber: { name: 'licenseNumber', label: 'شماره گواهینامه' },
} as const;

/**
 * The key `birthday` and the name `birthDate` differ. The name is the one that matches the body of
 * the risk inquiry.
 */
export const FIELDS_RISK_POINTS = {
  nationalCode: { name: 'nationalCode', label: 'کد ملی' },
  birthday: { name: 'birthDate', label: 'تاریخ تولد' },
} as const;

/**
 * Rows appear in this order, less those that the customer may not use. `as const` keeps each
 * `screen` a literal route name, which `navigate` can check.
 */
export const DRIVING_OFFENCE_TYPES = [
  {
    id: '0',
    title: 'خلافی خودرو',
    description: 'از طریق این بخش خلافی خودروی خود را استعلام نمایید.',
    logo: 'PayDrivingOffence',
    screen: ROUTE_NAMES.drivingOffencesInquiry,
    permission: PERMISSION_KEYS.INQUIRY_DRIVING_OFFENSES,
    tourGuideElementName: 'drivingOffencesInquiry',
  },
  {
    id: '1',
    title: 'استعلام نمره منفی گواهینامه',
    description: 'از طریق این بخش می‌توانید نمرات منفی مربوط به گواهینامه را استعلام نمایید.',
    logo: 'DrivingNegativePoint',
    screen: ROUTE_NAMES.drivingNegativePoint,
    permission: PERMISSION_KEYS.INQUIRY_NEGATIVE_SCORE,
    tourGuideElementName: 'drivingNegativePoint',
  },
  {
    id: '2',
    title: 'ریسک رانندگی',
    description: 'از طریق این بخش می‌توانید ریسک رانندگی (خود یا دیگران) را ارزیابی کنید.',
    logo: 'DrivingRisk',
    screen: ROUTE_NAMES.drivingRiskPoint,
    permission: PERMISSION_KEYS.INQUIRY_RISK_SCORED,
    tourGuideElementName: 'drivingRisk',
  },
] as const;
