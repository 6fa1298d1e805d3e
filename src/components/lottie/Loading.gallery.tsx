/*
 * Three sample looks of `Loading`, each in a box with a height of its own, since the covering
 * layer is positioned absolutely and adds no height to its parent.
 */
import { View, type ViewProps } from 'react-native';
import { Colors } from '@/theme/colors';
import { Loading } from './Loading';

const Page = ({ style, children }: ViewProps) => (
  <View style={[{ height: 160, backgroundColor: Colors.light }, style]}>{children}</View>
);

export const states = {
  'over a page': () => (
    <Page>
      <Loading />
    </Page>
  ),
  'with a word': () => (
    <Page>
      <Loading description="در حال ارسال" />
    </Page>
  ),
  'at the start': () => (
    <Page style={{ backgroundColor: Colors.secondary }}>
      <Loading splash backgroundColor="transparent" />
    </Page>
  ),
};
