import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { KeyboardAwareScrollView } from '@/components';
import { Colors } from '@/theme/colors';
import { Logo } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';
import { AboutTavoro } from './AboutTavoro';
import { Smile } from './Smile';

interface Props {
  /** True if the page is inside a screen that already shows the logo. */
  noLogo?: boolean;
  hasAbout?: boolean;
  children?: ReactNode;
}

/** The green page for all steps of a sign-in, with the logo above the form. */
export const LoginPage = ({ noLogo = false, hasAbout = true, children }: Props) => {
  const { height } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <Smile />
      <KeyboardAwareScrollView bottomOffset={15} contentContainerStyle={styles.content}>
        {!noLogo && (
          <View
            role="img"
            aria-label="تاورو"
            style={[styles.logo, { height: height * 0.43, paddingTop: height * 0.1 }]}
          >
            <Logo fill={Colors.light} />
          </View>
        )}
        {children}
      </KeyboardAwareScrollView>
      {hasAbout && <AboutTavoro />}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.secondary },
  content: { paddingHorizontal: SPACE_AROUND.large, paddingBottom: SPACE_AROUND.xLarge },
  logo: { alignItems: 'center', justifyContent: 'center' },
});
