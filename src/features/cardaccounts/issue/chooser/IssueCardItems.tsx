import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CustomImage,
  Divider,
  GreenTitle,
  Loading,
  Press,
  Svg,
  TourGuideAuxiliaryStep,
  TourGuideElements,
} from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';
import type { CardIssueType } from '../types';

interface Row extends Pick<CardIssueType, 'title' | 'icon' | 'logo' | 'disable' | 'enabled' | 'tourGuideElementName'> {
  key: string;
  subtitle?: ReactNode;
  /** The full address of a picture. */
  iconPath?: string;
}

interface Props<Item> {
  items: readonly Item[];
  loading?: boolean;
  /** False if the subtitles are React elements. */
  isText?: boolean;
  onActionPress: (item: Item) => void;
}

const ICON = 36;

/** A card with rows to choose from, each with a picture, an explanation and an arrow. */
export const IssueCardItems = <Item extends Row>({ items, loading, isText, onActionPress }: Props<Item>) => (
  <View style={[Common.shadow, styles.card]}>
    {items.map((item, index) => {
      const color = item.enabled === false ? Colors.shadow : Colors.primary;
      return (
        <Fragment key={item.key}>
          {index > 0 && <Divider left={INNER_CARD_SPACE.large + ICON + INNER_CARD_SPACE.medium} />}
          <TourGuideAuxiliaryStep
            elementName={item.tourGuideElementName}
            tourKey={TourGuideElements.cards.issueCardActionsModal.tourKey}
          >
            <Press disabled={item.disable} onPress={() => onActionPress(item)}>
              <View style={[styles.row, item.disable && styles.disabled]}>
                {!!item.iconPath && <CustomImage source={{ uri: item.iconPath }} width={ICON} height={ICON} />}
                <GreenTitle
                  title={item.title}
                  maxlimitTitle={30}
                  subtitle={item.subtitle}
                  isText={isText}
                  icon={item.icon}
                  mimeType={item.logo?.mimeType}
                  iconSize={ICON}
                  iconColor={color}
                  style={styles.words}
                  textStyle={styles.words}
                />
                <Svg name="ArrowLeft" size={20} color={color} />
              </View>
            </Press>
          </TourGuideAuxiliaryStep>
        </Fragment>
      );
    })}
    {loading && <Loading />}
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: ROUND.medium, backgroundColor: Colors.light },
  row: { flexDirection: 'row', alignItems: 'center', gap: INNER_CARD_SPACE.medium, padding: INNER_CARD_SPACE.large },
  words: { flex: 1 },
  disabled: { opacity: 0.3 },
});
