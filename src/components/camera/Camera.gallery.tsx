import { useState, type ReactNode } from 'react';
import { Image, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CustomText } from '@/components/text/CustomText';
import { VideoComponent } from '@/components/video/VideoComponent';
import type { FormFile } from '@/platform/files/types';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { BarcodeScanner } from './BarcodeScanner';
import { QRScanner } from './QRScanner';
import { RecordVideo } from './RecordVideo';
import { TakePic } from './TakePic';

const Screen = ({ children }: { children: ReactNode }) => <View style={{ flex: 1, minHeight: 600 }}>{children}</View>;

const Result = ({ children, onAgain }: { children: ReactNode; onAgain: () => void }) => (
  <View style={{ padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium }}>
    {children}
    <Button buttonLabel="دوباره" onSubmit={onAgain} />
  </View>
);

const Guide = ({ height }: { height: number }) => (
  <Image
    source={Images.idFront}
    resizeMode="contain"
    style={{ height, width: '100%', marginTop: SPACE_AROUND.medium }}
  />
);

const Bill = () => {
  const [read, setRead] = useState<string>();
  return (
    <Screen>
      {read === undefined ? (
        <BarcodeScanner
          barcodeLength={13}
          hasPayId
          onBarcodeRead={(code, payId) => setRead(code ? `${code} / ${payId}` : 'بسته شد')}
        />
      ) : (
        <Result onAgain={() => setRead(undefined)}>
          <CustomText textMessage={read} />
        </Result>
      )}
    </Screen>
  );
};

const Code = () => {
  const [read, setRead] = useState<readonly string[]>([]);
  return (
    <Screen>
      <CustomText textMessage={`بارکدها: ${read.join('، ')}`} />
      <QRScanner onSuccess={(text) => setRead((before) => [...before, text])} onButtonPress={() => setRead([])} />
    </Screen>
  );
};

const Document = () => {
  const [file, setFile] = useState<FormFile>();
  return (
    <Screen>
      {file ? (
        <Result onAgain={() => setFile(undefined)}>
          <Image
            source={{ uri: file.uri }}
            accessibilityLabel={file.name}
            style={{ width: '100%', aspectRatio: 1.08 }}
          />
        </Result>
      ) : (
        <TakePic
          description="از روی کارت ملی متقاضی عکس بگیرید."
          customElement={(height) => <Guide height={height - SPACE_AROUND.medium} />}
          onPress={(_form, taken) => setFile(taken)}
        />
      )}
    </Screen>
  );
};

const Video = () => {
  const [file, setFile] = useState<FormFile>();
  return (
    <Screen>
      {file ? (
        <Result onAgain={() => setFile(undefined)}>
          <CustomText textMessage={file.name} />
          <VideoComponent uri={file.uri} videoStyle={{ width: 200, height: 200, borderRadius: 100 }} />
        </Result>
      ) : (
        <RecordVideo
          description="لطفاً از خود ویدیو بگیرید."
          onPress={(_form, taken) => setFile(taken)}
          style={{ marginBottom: 48 }}
        />
      )}
    </Screen>
  );
};

export const states = { bill: Bill, code: Code, document: Document, video: Video };
