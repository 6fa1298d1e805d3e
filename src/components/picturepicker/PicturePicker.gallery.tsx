import { useState } from 'react';
import { View } from 'react-native';
import { GrayButton } from '@/components/button/GrayButton';
import { CustomImage } from '@/components/image/CustomImage';
import type { PickOptions } from '@/platform/picturepicker/types';
import { usePicturePicker } from './usePicturePicker';

const Trial = ({ options, asPng = false }: { options: PickOptions; asPng?: boolean }) => {
  const { pick, pickPngBase64 } = usePicturePicker();
  const [uris, setUris] = useState<string[]>([]);
  const open = async () => {
    if (!asPng) return setUris((await pick(options)).map(({ path }) => path));
    const base64 = await pickPngBase64(options);
    setUris(base64 ? [`data:image/png;base64,${base64}`] : []);
  };
  return (
    <View style={{ gap: 8 }}>
      <GrayButton label="افزودن عکس" onPress={open} />
      {uris.map((uri) => (
        <CustomImage key={uri} source={{ uri }} width={160} height={160} />
      ))}
    </View>
  );
};

export const states = {
  signature: () => <Trial asPng options={{ from: 'library', crop: { title: 'ویرایش عکس', shape: 'free' } }} />,
  portrait: () => <Trial options={{ from: 'camera', side: 'front', crop: { title: 'ویرایش عکس', shape: 'square' } }} />,
  several: () => <Trial options={{ from: 'library', multiple: true }} />,
};
