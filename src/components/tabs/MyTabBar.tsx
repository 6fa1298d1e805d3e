import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { BackArrow } from '@/components/frame/BackArrow';
import { DarkStatusBar } from '@/components/frame/DarkStatusBar';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint, VazirFont } from '@/theme/fonts';
import { ARROW_BACK, SPACE_AROUND } from '@/theme/sizes';
import { pressTab } from './pressTab';
import { TabLine } from './TabLine';

interface Props extends Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> {
  hasBack?: boolean;
  /**
   * The second line of each tab, in the order of the tabs; undefined while it isn't known. Without it, each page sets
   * its own line as its route parameter `active`.
   */
  activeTab?: Readonly<Record<string, string | undefined>>;
}

// Keeps the titles at the same height, whether their second lines are there, still to come, or missing.
const NOTHING = '\u00a0';

/** Its height. The back arrow stands beside the titles, above it. */
const SECOND_LINE = 18;

const ownLine = (params: object | undefined) =>
  params && 'active' in params && typeof params.active === 'string' ? params.active : '';

/** A tab bar at the top of the screen. It lies over the pages. */
export const MyTabBar = ({ state, descriptors, navigation, hasBack = false, activeTab }: Props) => {
  const inset = useAppSelector((store) => store.app.top);
  const height = useAppSelector((store) => store.app.heightHeader) + SPACE_AROUND.small;
  const lines = activeTab ? Object.values(activeTab) : state.routes.map(({ params }) => ownLine(params));

  return (
    <View style={[styles.bar, { height, paddingTop: inset }]}>
      <DarkStatusBar />
      {hasBack && (
        <View style={[styles.back, { top: inset }]}>
          <BackArrow color={Colors.lightDark} />
        </View>
      )}
      <View role="tablist" style={styles.tabs}>
        {state.routes.map((route, index) => {
          const isOpen = state.index === index;
          return (
            <Press
              key={route.key}
              role="tab"
              aria-selected={isOpen}
              onPress={() => pressTab(navigation, state, route)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              style={[styles.tab, hasBack && index === 0 && styles.besideBack]}
            >
              <CustomText
                textMessage={descriptors[route.key]?.options.title ?? route.name}
                color={isOpen ? Colors.primary : Colors.dark}
                fontFamily={isOpen ? VazirFont.bold : VazirFont.medium}
                fontSize={FontSize.medium}
                customFontSizeRatio={1}
              />
              <CustomText {...SmallPrint} textMessage={lines[index] || NOTHING} numberOfLines={1} />
            </Press>
          );
        })}
      </View>
      <TabLine index={state.index} count={state.routes.length} style={styles.mark} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 1,
    backgroundColor: Colors.light,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.shadow,
  },
  tabs: { flex: 1, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  besideBack: { paddingStart: ARROW_BACK },
  back: {
    position: 'absolute',
    bottom: SECOND_LINE,
    start: SPACE_AROUND.medium,
    zIndex: 1,
    justifyContent: 'center',
  },
  mark: { bottom: -1 },
});
