import { Fragment, useState } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { Avatar, CustomText, DashDivider, FormContainer, GeneralInfoBox, Svg, TextButton } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { paleColor } from '@/core/util/colors';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { STEPS_STATUS_V2, type Status } from '../constants';
import type { CustomerRequest } from '../types';
import { StepPage } from '../wizard/StepPage';
import type { Media } from '../wizard/useMedia';
import { MediaPreview } from './MediaPreview';
import { PreviewDetails } from './PreviewDetails';
import { mediaSections, nameOf, rowsOf } from './sections';

interface Props {
  request: CustomerRequest;
  media: Media;
  onEdit: (status: Status) => void;
  /** Confirms the request. */
  onPress: () => unknown;
}

const BADGE = 75;
const PICTURE = { width: 150, height: 150 };
const NEAR_THE_END = 20;
const ARROW = 30;

/** The expert's objections to the application. */
export const Rejections = ({ request }: Pick<Props, 'request'>) =>
  recordsIn(request.rejectInformation).length > 0 && (
    <GeneralInfoBox
      icon="Error"
      iconColor={Colors.danger}
      infoColor={paleColor(Colors.danger)}
      innerBorder={{}}
      scale={0.8}
      style={styles.rejections}
    >
      {recordsIn(request.rejectInformation).map(({ reason = '' }, index) => (
        <CustomText
          key={index}
          role="alert"
          textMessage={`● ${reason}`}
          color={Colors.danger}
          fontSize={FontSize.xSmall}
        />
      ))}
    </GeneralInfoBox>
  );

const SectionHeader = ({
  title,
  isRejected = false,
  onEdit,
}: {
  title: string;
  isRejected?: boolean;
  onEdit: () => void;
}) => (
  <View role="group" aria-label={isRejected ? `${title}، رد شده` : title} style={styles.header}>
    {isRejected && <Svg name="Error" size={16} color={Colors.danger} />}
    <CustomText textMessage={title} color={isRejected ? Colors.danger : Colors.dark} style={styles.title} />
    <TextButton label="ویرایش" hasIcon={false} onPress={onEdit} />
  </View>
);

/** Everything that the request holds, to be corrected or confirmed. */
export const Preview = ({ request, media, onEdit, onPress }: Props) => {
  const fileToken = useAppSelector((state) => state.user.fileToken);
  const [isAtEnd, setAtEnd] = useState(false);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
    setAtEnd(contentOffset.y + layoutMeasurement.height >= contentSize.height - NEAR_THE_END);
  };

  const more = !isAtEnd && (
    <View aria-hidden style={[Common.shadow, styles.more]}>
      <Svg name="ArrowDown3" size={20} color={Colors.secondary} />
    </View>
  );

  return (
    <StepPage final buttonLabel="تایید اطلاعات" onPress={onPress} onScroll={onScroll} aboveButton={more}>
      <Rejections request={request} />
      <FormContainer style={styles.card}>
        <Avatar size={BADGE} svgSize={36} borderColor={Colors.light} borderWidth={5} style={styles.badge} />
        <CustomText textMessage={nameOf(request)} fontSize={FontSize.medium} centred />
        <DashDivider />
        <SectionHeader
          title="اطلاعات تکمیلی"
          onEdit={() => onEdit(STEPS_STATUS_V2.WAITING_FOR_FURTHER_USER_INFORMATION)}
        />
        <PreviewDetails details={rowsOf(request)} />
        {mediaSections(request, media, fileToken).map(({ title, status, isRejected, item }) => (
          <Fragment key={status}>
            <DashDivider />
            <SectionHeader title={title} isRejected={isRejected} onEdit={() => onEdit(status)} />
            {item && <MediaPreview item={item} cameraProps={PICTURE} />}
          </Fragment>
        ))}
      </FormContainer>
    </StepPage>
  );
};

const styles = StyleSheet.create({
  rejections: { marginBottom: 0 },
  card: { gap: SPACE_AROUND.medium, marginTop: BADGE / 2, paddingTop: 0 },
  badge: { alignSelf: 'center', marginTop: -BADGE / 2, marginBottom: -SPACE_AROUND.small },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall },
  title: { flex: 1 },
  more: {
    position: 'absolute',
    top: -48,
    // In the middle, where it covers none of the "edit" links.
    start: '50%',
    width: ARROW,
    height: ARROW,
    marginStart: -ARROW / 2,
    borderRadius: ARROW / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.light,
    pointerEvents: 'none',
  },
});
