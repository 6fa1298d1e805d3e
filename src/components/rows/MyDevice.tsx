import { memo } from 'react';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { fromNow } from '@/core/util/dates';
import { haveEllipsizeEffect } from '@/core/util/texts';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { Line, Row } from './Row';

/** A phone or a browser that is signed in to the customer's account. */
export interface LoggedInDevice {
  model?: string;
  ip?: string;
  lastLoginDate?: string | number | null;
  appVersion?: string | null;
  /** True for the device that the app is running on. */
  current?: boolean;
}

interface Props<Device extends LoggedInDevice> {
  item: Device;
  onPress?: (device: Device) => void;
}

const thin = { fontFamily: VazirFont.thin } as const;

const DeviceRow = <Device extends LoggedInDevice>({ item, onPress }: Props<Device>) => {
  const { model, ip, lastLoginDate, appVersion, current } = item;
  const color = current ? Colors.button : Colors.lightDark;
  return (
    <Row icon={<Svg name="Mobile" size={20} color={color} />} onPress={onPress && (() => onPress(item))}>
      <Line
        end={
          lastLoginDate ? (
            <CustomText {...thin} textMessage={fromNow(lastLoginDate)} fontSize={FontSize.xSmall} />
          ) : undefined
        }
      >
        <CustomText
          textMessage={haveEllipsizeEffect(model, 30)}
          fontSize={FontSize.xSmall}
          writingDirection="ltr"
          style={{ flexShrink: 1 }}
        />
      </Line>
      <Line end={<CustomText {...thin} textMessage={`تاورو ${appVersion ?? ''}`} fontSize={FontSize.xxSmall} />}>
        <CustomText {...thin} textMessage={ip} writingDirection="ltr" fontSize={FontSize.xxSmall} />
      </Line>
    </Row>
  );
};

export const MyDevice = memo(DeviceRow) as typeof DeviceRow;
