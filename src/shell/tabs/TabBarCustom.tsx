import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, Press, Svg } from '@/components';
import { useKeyboardHeight } from '@/components/keyboard/useKeyboardHeight';
import { pressTab } from '@/components/tabs/pressTab';
import { TabLine } from '@/components/tabs/TabLine';
import { generatingAnalyticEvent } from '@/core/analytics';
import { useAppSelector } from '@/core/statestore/store';
import { darkenColor } from '@/core/util/colors';
import { TAB_LABELS } from '@/features/signin';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { TabBarGround } from './TabBarGround';
import { BOTTOM_TABS } from './tabs';

type Props = Pick<BottomTabBarProps, 'state' | 'navigation'>;

const ICON = 24;
// Dark enough to be seen on white.
const RESTING = darkenColor(Colors.shadow, 0.28);

const Face = memo(function Face({ name, isOpen }: { name: (typeof BOTTOM_TABS)[number]['name']; isOpen: boolean }) {
  return (
    <>
      <Svg name={`${name}Fill`} size={ICON} fill={isOpen ? Colors.primary : RESTING} />
      <CustomText
        textMessage={TAB_LABELS[name]}
        color={isOpen ? Colors.secondary : Colors.lightDark}
        fontSize={FontSize.xxSmall}
        numberOfLines={1}
      />
    </>
  );
});

/** The tab bar, over the lower end of the five main pages. It isn't rendered while the keyboard is open. */
export const TabBarCustom = ({ state, navigation }: Props) => {
  const inset = useAppSelector((store) => store.app.bottom);
  const height = useAppSelector((store) => store.app.heightTabBar);
  if (useKeyboardHeight() > 0) return null;

  return (
    <View style={[styles.bar, { height, paddingBottom: inset }]}>
      <TabBarGround />
      <View role="tablist" style={styles.tabs}>
        {BOTTOM_TABS.map(({ name, event }, index) => {
          const route = state.routes[index];
          const isOpen = state.index === index;
          return (
            route && (
              <Press
                key={name}
                role="tab"
                aria-selected={isOpen}
                onPress={() => {
                  pressTab(navigation, state, route);
                  generatingAnalyticEvent(event);
                }}
                onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
                style={styles.tab}
              >
                <Face name={name} isOpen={isOpen} />
              </Press>
            )
          );
        })}
      </View>
      <TabLine index={state.index} count={BOTTOM_TABS.length} style={styles.line} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.shadow,
  },
  tabs: { flex: 1, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { top: -1 },
});
