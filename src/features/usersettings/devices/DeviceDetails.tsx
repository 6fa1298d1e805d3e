/*
 * Draws the details of one device: a round badge for its platform, the model, a card of facts and,
 * unless it is the device in use, a button to remove it. A plain function turns the record into
 * rows of icon, value and caption, which the component maps to views. Nothing is requested or
 * removed here: the button only calls `onPress`, and the parent decides what follows.
 */
import { StyleSheet, View } from 'react-native';
import { Button, CustomText, Svg } from '@/components';
import { miladitoShamsi } from '@/core/util/dates';
import type { DeviceRecord } from '@/features/signin';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize, SmallPrint } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';

const PLATFORM_CIRCLE = 72;
const OS_WIDTH = 41;
const OS_HEIGHT = 22;
const ICON_SIZE = 20;
/**
 * Weekday, then day, month and year of the Persian calendar (the tokens with `j`), then the time
 * on a 24-hour clock.
 */
const MOMENT = 'dddd jD jMMMM jYYYY - HH:mm';

/**
 * The key type includes undefined so that a record without a platform can be looked up directly.
 * Keys match exactly, including lower case.
 */
const OS_STYLE = new Map<string | undefined, { color: string; icon: IconName }>([
  ['android', { color: Colors.primary, icon: 'Android' }],
  ['ios', { color: Colors.dark, icon: 'IOS' }],
  ['web', { color: '#5a0fc8', icon: 'PWA' }],
]);

/**
 * These are props for `CustomText`, not a style, so they are spread into the element.
 */
const quiet = { ...SmallPrint, color: Colors.lightDark };

/**
 * The order here is the order on the screen. Each icon is also the React key of its row, so no two
 * rows may share one, and 'IP' decides the writing direction of the value. With version '2.1' and
 * platform 'ios' the first title ends in '2.1 ios'; without a version it is falsy, and that row
 * keeps its icon but gets no text.
 */
const factsOf = ({ appVersion, platform, lastLoginDate, ip, enabledDate }: DeviceRecord) =>
  [
    { icon: 'Devices', description: 'نسخه', title: appVersion && `تاورو ${appVersion} ${platform ?? ''}` },
    { icon: 'Login', description: 'تاریخ آخرین ورود', title: miladitoShamsi(lastLoginDate, MOMENT) },
    { icon: 'IP', description: 'آدرس IP', title: ip },
    { icon: 'TickSquare', description: 'تاریخ فعال‌سازی', title: miladitoShamsi(enabledDate, MOMENT) },
  ] as const;

export const DeviceDetails = ({ data, onPress }: { data: DeviceRecord; onPress: () => void }) => {
  // A platform that is missing or not in the map gets the Android icon on a dark circle, so the
  // badge always has something to draw.
  const badge = OS_STYLE.get(data.platform) ?? { color: Colors.dark, icon: 'Android' };
  return (
    <>
      <View style={styles.head}>
        <View style={[styles.badge, { backgroundColor: badge.color }]}>
          <Svg name={badge.icon} width={OS_WIDTH} height={OS_HEIGHT} color={Colors.light} />
        </View>
        <CustomText textMessage={data.model || 'Unknown'} fontSize={FontSize.xLarge} writingDirection="ltr" centred />
        {data.current && <CustomText {...quiet} textMessage="دستگاه فعلی" />}
      </View>
      <View style={[Common.cardContainer, styles.facts]}>
        {factsOf(data).map(({ icon, title, description }) => (
          <View key={icon} style={styles.fact}>
            <Svg name={icon} size={ICON_SIZE} color={Colors.lightDark} />
            {title ? (
              <View style={styles.words}>
                <CustomText
                  textMessage={title}
                  fontSize={FontSize.xSmall}
                  writingDirection={icon === 'IP' ? 'ltr' : 'rtl'}
                />
                <CustomText {...quiet} textMessage={description} />
              </View>
            ) : null}
          </View>
        ))}
      </View>
      {!data.current && (
        <Button final buttonLabel="حذف این دستگاه" backgroundColor={Colors.danger} noShadow onSubmit={onPress} />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: SPACE_AROUND.xSmall },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PLATFORM_CIRCLE,
    height: PLATFORM_CIRCLE,
    borderRadius: PLATFORM_CIRCLE / 2,
  },
  facts: { gap: SPACE_AROUND.medium, paddingTop: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium },
  fact: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.medium },
  words: { flex: 1, alignItems: 'flex-start' },
});
