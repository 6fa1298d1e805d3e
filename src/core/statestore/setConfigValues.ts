import { os } from '@/platform/os';
import type { ServerConfig } from '../types/config';
import { recordsIn } from '../util/records';
import * as app from './app/actions';
import { initialAppState } from './app/reducer';
import { getCardAmountLimitation } from './card/actions';
import { getDepositAmountLimitation, getDepositGroupEnabled, getDepositOccupationCodes } from './deposit/actions';
import { getDigitalPresent, getRequestMessage } from './digitalGift/actions';
import { getUpdateVersion } from './settings/actions';
import type { Thunk } from './newStore';
import { getTagsColor } from './tags/actions';
import { getTransferReason } from './transfer/actions';
import { setIranianScore } from './user/actions';

const LISTS = ['occupationCodes', 'tagColors', 'transferReasons'] as const satisfies readonly (keyof ServerConfig)[];

const check = (config: ServerConfig) => {
  const missing: string[] = LISTS.filter((key) => !Array.isArray(config[key]));
  if (!config.actionOtpTypes) missing.push('actionOtpTypes');
  if (missing.length) throw new Error(`The configuration lacks ${missing.join(', ')}.`);
};

/** Writes the bank's configuration to the store. Most values that it lacks are reset to their initial state. */
export const setConfigValues = (config: ServerConfig): Thunk => {
  check(config);
  const { actionOtpLength, actionOtpTtl, otpTtl, passwordPolicy } = config;
  const { changePhoneNumberMessage, changePhoneNumberSubMessage, referralTitle, referralSubTitle } = config;
  const transferReasons = recordsIn(config.transferReasons).map(({ key, description }) => ({
    id: key,
    title: description,
  }));

  return (dispatch) => {
    dispatch(app.getActionOtpTypes(config.actionOtpTypes[os] ?? []));
    dispatch(app.getAppOthersData({ actionOtpLength, actionOtpTtl, otpTtl, passwordPolicy }));
    dispatch(app.getBankPhoneNumber(config.bankPhoneNumber ?? null));
    dispatch(app.getBankPinRules(config.bankPinRules ?? {}));
    dispatch(app.getBenefitWarningForLongTerm(config.longTermWarning ?? null));
    dispatch(app.getBiometricErrorCounterConfig(config.biometricErrorCounter ?? initialAppState.biometricErrorCounter));
    dispatch(getCardAmountLimitation(config.minimumCardToCardAmount ?? null, config.maximumCardToCardAmount ?? null));
    dispatch(app.getChangePhoneNumberMessage({ changePhoneNumberMessage, changePhoneNumberSubMessage }));
    dispatch(getDepositAmountLimitation(config.minimumDepositAmount ?? null, config.maximumDepositAmount ?? null));
    dispatch(getDepositGroupEnabled(config.depositGroupEnabled ?? false));
    dispatch(getDepositOccupationCodes(recordsIn(config.occupationCodes)));
    dispatch(app.getHotBarDuration(config.hotBarDuration));
    dispatch(app.getIsForeigner(config.isForeigner ?? false));
    dispatch(
      app.getNeededSignUrls(
        config.needSignUrls ?? [],
        config.needBiometricUrls ?? [],
        config.specificPermittedUrls ?? [],
      ),
    );
    dispatch(app.getOffencesWage(config.offencesWage || initialAppState.offencesWage));
    dispatch(app.getOperators({ prefix: config.operators, chargeAmount: config.operatorsChargeAmount }));
    dispatch(app.getPackageOperators(config.packageOperators ?? {}));
    dispatch(app.getReferralCodeMessage({ referralTitle, referralSubTitle }));
    dispatch(getTagsColor(recordsIn(config.tagColors)));
    dispatch(getTransferReason(transferReasons));
    dispatch(app.getWebsiteUrl(config.websiteUrl ?? initialAppState.websiteUrl));
    dispatch(setIranianScore(config.iranianInquiry));
    dispatch(app.getRialWalletConfig(config.digitalRial ?? {}));
    dispatch(getUpdateVersion(config.forceUpdate));
    dispatch(app.getOtpUrls(config.needOtpUrls ?? null));
    if (config.creditBlockingDescriptionRegexMobile)
      dispatch(app.getCreditBlockingDescriptionRegex(config.creditBlockingDescriptionRegexMobile));
    dispatch(getDigitalPresent(config.digitalPresent ?? {}));
    dispatch(getRequestMessage(config.requestMessage ?? ''));
  };
};
