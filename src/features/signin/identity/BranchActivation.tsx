/*
 * Shows the national code, a tracking code and the key's fingerprint for a visit to a branch, and
 * lets the customer ask whether the branch has decided. Loading starts from the stored sign-in and
 * ends with the tracking code, which becomes request.data. The button depends on that value:
 * without it the loading is repeated, and with it the bank is asked and the verdict acted on.
 */
import { useCallback, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bar, Button, CustomText, DashDivider } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { endSession } from '@/core/endSession';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { readSignIn } from '@/core/storage/signIn';
import { showToast } from '@/core/toast';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLoad } from '@/core/hooks/useLoad';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { Common } from '@/theme/common';
import { IranSans, SmallPrint } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import { askBranch, fingerprintOf, forgetBranchRequest, trackingCodeOf } from './branch';
import { WayCard } from './WayCard';

interface Props {
  /** Whether the customer has the permission to ask for the branch's decision. */
  mayAsk: boolean;
  /**
   * Its result is returned from the request, so a promise is waited for there.
   */
  onPassed: () => unknown;
}

const TITLE = 'فعال‌سازی حضوری';
const STILL_WAITING = 'باید برای فعال کردن تاورو به صورت حضوری به شعب بانک دوراوی مراجعه کنید.';
const REJECTED = 'درخواست فعال‌سازی شما در شعبه پذیرفته نشد. لطفا دوباره وارد شوید.';

/**
 * The children appear only as long as there is no value: the row of the tracking code shows its
 * loading bar this way, and the row of the key its pairs.
 */
const Row = ({ label, value, children }: { label: string; value?: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <CustomText {...SmallPrint} textMessage={label} />
    {value ? <CustomText textMessage={value} fontFamily={IranSans.medium} /> : children}
  </View>
);

/** The codes that the customer shows in a branch, so that it can identify this device and activate it. */
export const BranchActivation = ({ mayAsk, onPassed }: Props) => {
  const isMounted = useIsMounted();
  const [nationalCode, setNationalCode] = useState<string>();
  // The outer array holds the lines, and each inner one the pairs of characters in that line.
  const [fingerprint, setFingerprint] = useState<string[][]>([]);

  const request = useLoad(
    useCallback(async () => {
      // The national code and the fingerprint are set as soon as each is known, so they can be
      // read before the tracking code arrives. If fingerprintOf rejects, trackingCodeOf isn't
      // called. Without a stored national code the result is undefined, and the button loads
      // again.
      const { nationalCode: code } = (await readSignIn()) ?? {};
      if (!code) return undefined;
      setNationalCode(code);
      setFingerprint(await fingerprintOf(code));
      return trackingCodeOf(code);
    }, []),
  );

  const [personalInquiry, isAsking] = useLockedRequest(async () => {
    generatingAnalyticEvent(eventNames.authenticationInPerson);
    // Without a tracking code the branch can't have decided anything.
    if (!request.data) return request.reload();
    const verdict = await askBranch();
    // Handled before the check for unmounting, so an acceptance is passed on even if this card is
    // gone. The other verdicts are dropped in that case, because a late rejection would end the
    // session in the middle of the video check.
    if (verdict === 'ACCEPTED') return onPassed();
    // The customer may have started the check by video meanwhile.
    if (!isMounted.current) return;
    if (verdict === 'WAITING') showToast(TITLE, STILL_WAITING);
    if (verdict === 'REJECTED') {
      // Awaited first, so the session ends only once the rejected request is forgotten.
      await forgetBranchRequest();
      endSession(ROUTE_NAMES.splash);
      showToast(TITLE, REJECTED);
    }
  });

  return (
    <WayCard
      title="احراز هویت حضوری"
      description="جهت احراز هویت حضوری به یکی از شعب بانک دوراوی مراجعه نموده و سامانه تاورو خود را فعال کنید."
    >
      <DashDivider />
      {nationalCode && <Row label="کد ملی" value={nationalCode} />}
      <Row label="شماره پیگیری" value={request.data}>
        {request.loading && <Bar width={80} height={16} radius={ROUND.small} />}
      </Row>
      <Row label="کلید امضا">
        <View>
          {fingerprint.map((pairs) => (
            <View key={pairs.join('')} style={styles.pairs}>
              {pairs.map((pair, place) => (
                <CustomText
                  key={place}
                  textMessage={pair}
                  writingDirection="ltr"
                  fontFamily={IranSans.medium}
                  style={styles.pair}
                />
              ))}
            </View>
          ))}
        </View>
      </Row>
      <Button
        buttonLabel={TITLE}
        onSubmit={personalInquiry}
        disabled={!mayAsk}
        isLoading={request.loading || isAsking}
        wrapperStyle={styles.button}
      />
      {!mayAsk && <View style={[Common.disabled, styles.veil]} />}
    </WayCard>
  );
};

/**
 * In a right-to-left layout a plain row begins at the right, which is why the pairs need
 * row-reverse to begin at the left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', minHeight: 24 },
  // Read from left to right, as in the bank's own list.
  pairs: { flexDirection: 'row-reverse' },
  pair: { alignItems: 'flex-end', justifyContent: 'center', width: 25, height: 25 },
  button: { marginTop: SPACE_AROUND.xSmall },
  veil: { borderRadius: ROUND.medium },
});
