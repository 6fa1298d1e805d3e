import { Image, StyleSheet } from 'react-native';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { share } from '@/platform/share';
import { Colors } from '@/theme/colors';
import { ROUND } from '@/theme/sizes';

const addressOf = (base64: string) => `data:image/png;base64,${base64}`;

export const QrPicture = ({ base64, maxWidth = 300 }: { base64: string; maxWidth?: number }) => (
  <Image
    source={{ uri: addressOf(base64) }}
    accessibilityLabel="بارکد"
    resizeMode="contain"
    style={[styles.picture, { maxWidth }]}
  />
);

/**
 * Shares a QR code with other apps, or downloads it in a browser that can't share. `onShared` is called even if the
 * customer cancels.
 */
export const useShareQr = (onShared?: () => void) =>
  useLockedRequest(async (base64: string) => {
    await share.file({ name: 'Qr', content: addressOf(base64) });
    onShared?.();
  })[0];

const styles = StyleSheet.create({
  picture: {
    alignSelf: 'center',
    width: '100%',
    aspectRatio: 1,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
});
