export { FeedBack } from './feedback/FeedBack';
export { Notifications } from './messages/Notifications';
export { ChangeNumberComponent } from './number/ChangeNumberComponent';
export { Profile } from './profile/Profile';
export { ReferralCode } from './referral/ReferralCode';
export { Settings } from './settings/Settings';
