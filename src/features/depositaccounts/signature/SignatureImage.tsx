/*
 * Draws a signature's Base64 PNG through a data URI, whole and undistorted, in a square of `size`.
 */
import { Image } from 'react-native';
import type { Signature } from '../types';

export const SignatureImage = ({ signature, size }: { signature: Signature; size: number }) => (
  <Image
    source={{ uri: `data:image/png;base64,${signature.signatureBase64png}` }}
    resizeMode="contain"
    style={{ width: size, height: size }}
  />
);
