import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GreenHeader, Loading, LoadingInteraction } from '@/components';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Images } from '@/theme/images';
import { FrontCardPic } from '../capture/FrontCardPic';
import { TakeSignature } from '../capture/TakeSignature';
import { CAMERA_DESCRIPTION, STEPS, type Step } from '../constants';
import { bodyOf, initialValues, type ApplicantValues } from '../form/applicant';
import { CustomerInfoStep } from '../form/CustomerInfoStep';
import { IdentityInformation } from '../identity/IdentityInformation';
import { Preview } from '../preview/Preview';
import { Result } from '../preview/Result';
import { InitCustomerDefinition } from '../terms/InitCustomerDefinition';
import { CustomRecordVideo } from '../video/CustomRecordVideo';
import { PreVideoStep } from '../video/PreVideoStep';
import { DEFINITION_STEPS_DETAILS } from './details';
import { GuidHeader } from './GuidHeader';
import { stepAfter, stepBefore } from './moves';
import { StepInfo } from './StepInfo';
import { useActions, type Wizard } from './useActions';

/** These steps show their progress on their own buttons. */
const FORM_STEPS: readonly Step[] = [STEPS.userIdentifyInfo, STEPS.fillingForm];

const detailsOf = (step: Step | undefined) => step && DEFINITION_STEPS_DETAILS[step];

const CurrentStep = ({ currentStep: step, loading, request, media, callActions, amend, edit }: Wizard) => {
  // The bank doesn't send back all of the form, so a correction starts from what was sent.
  const [lastSent, setLastSent] = useState<ApplicantValues>();
  const speech = step === STEPS.recordingVideo ? request.information?.videoMessage : undefined;
  const info = <StepInfo details={DEFINITION_STEPS_DETAILS[step]} speech={speech} />;

  switch (step) {
    case STEPS.stateOfCustomerRegistration:
      return <InitCustomerDefinition request={request} info={info} onPress={() => callActions(step, undefined)} />;
    case STEPS.userIdentifyInfo:
      return <IdentityInformation loading={loading} onPress={(values) => callActions(step, values)} />;
    case STEPS.takeFrontCardPic:
    case STEPS.takeBackCardPic:
      return (
        <FrontCardPic
          key={step}
          info={info}
          description={CAMERA_DESCRIPTION[step]}
          source={step === STEPS.takeBackCardPic ? Images.idBack : Images.idFront}
          onPress={(photo) => callActions(step, photo)}
        />
      );
    case STEPS.takeCustomerSignature:
      return (
        <TakeSignature
          info={info}
          description={CAMERA_DESCRIPTION[step]}
          onPress={(signature) => callActions(step, signature)}
        />
      );
    case STEPS.fillingForm:
      return (
        <CustomerInfoStep
          initData={initialValues(request, lastSent)}
          birthDate={request.information?.birthDate}
          onSent={amend}
          onPress={async (values) => {
            if ((await callActions(step, bodyOf(values))) === 'done') setLastSent(values);
          }}
        />
      );
    case STEPS.recordingVideoGuid:
      return <PreVideoStep onPress={() => void callActions(step, undefined)} />;
    case STEPS.recordingVideo:
      return (
        <CustomRecordVideo
          info={info}
          description={CAMERA_DESCRIPTION[step]}
          onPress={(video) => callActions(step, video)}
        />
      );
    case STEPS.previewOfCustomerData:
      return <Preview request={request} media={media} onEdit={edit} onPress={() => callActions(step, undefined)} />;
    case STEPS.resultOfRegistration:
      return <Result status={request.status} onPress={() => callActions(step, undefined)} />;
  }
};

interface PageProps {
  wizard: Wizard;
  onBackPress?: () => void;
  onCancelPress: () => void;
}

/** The current step under the header and the step bar. */
export const WizardPage = ({ wizard, onBackPress, onCancelPress }: PageProps) => {
  const { currentStep, loading } = wizard;
  const showsProgress = FORM_STEPS.includes(currentStep);

  return (
    <View style={styles.page}>
      <GreenHeader
        headerTitle="احراز هویت"
        backgroundColor={Colors.light}
        color={Colors.dark}
        hasBack={onBackPress !== undefined}
        onBackPress={onBackPress}
        hasCancel
        onCancelPress={onCancelPress}
      />
      <GuidHeader
        preStep={detailsOf(stepBefore(currentStep))}
        contents={DEFINITION_STEPS_DETAILS[currentStep]}
        nextStep={detailsOf(stepAfter(currentStep))}
      />
      <CurrentStep {...wizard} />
      {loading && !showsProgress ? <Loading /> : <LoadingInteraction loading={loading} />}
    </View>
  );
};

/** The wizard in which somebody becomes a customer of the bank. */
export const CustomerDefinition = ({ route }: ScreenProps<'customerDefinition'>) => {
  const wizard = useActions(recordsIn(route.params?.data)[0]);
  return <WizardPage wizard={wizard} onBackPress={wizard.backAction} onCancelPress={goBack} />;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
});
