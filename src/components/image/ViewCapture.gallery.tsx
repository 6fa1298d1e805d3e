/*
 * Draws a sample receipt with a button that takes a picture of it and shows that picture
 * underneath, to compare the two. The ref names the view to capture, the result is kept in state
 * as an address, and the second image appears once that state is set.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { GrayButton } from '@/components/button/GrayButton';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { viewCapture } from '@/platform/viewcapture';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { VazirFont } from '@/theme/fonts';
import { Images } from '@/theme/images';
import { CustomImage } from './CustomImage';

/**
 * Shared by the captured area and the picture of it, so that both are shown equally high.
 */
const HEIGHT = 260;

const Receipt = () => {
  const area = useRef<View>(null);
  const [uri, setUri] = useState<string>();
  const capture = async () => {
    if (area.current) setUri(await viewCapture.picture(area.current));
  };
  // `collapsable={false}` keeps Android from leaving the wrapper out of its native views, where
  // the capture has to find it.
  return (
    <View style={{ gap: 8 }}>
      <View ref={area} collapsable={false} style={{ height: HEIGHT, padding: 16, backgroundColor: Colors.background }}>
        <View style={[Common.shadow, { padding: 16, gap: 8, borderRadius: 14, backgroundColor: Colors.light }]}>
          <CustomImage source={Images.payment} width={90} height={80} />
          <CustomText textMessage="انتقال 1,250,000 ریال به سارا احمدی" fontFamily={VazirFont.bold} />
          <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
            <CustomText textMessage="شماره پیگیری (پایا): 140509" numberOfLines={1} />
            <Svg name="TicksquareRound" size={24} />
          </View>
        </View>
      </View>
      <GrayButton label="ارسال تصویر" onPress={capture} />
      {uri && <CustomImage source={{ uri }} width="100%" height={HEIGHT} />}
    </View>
  );
};

export const states = { receipt: () => <Receipt /> };
