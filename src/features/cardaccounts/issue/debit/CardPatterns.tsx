import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  CustomText,
  EmptyScreen,
  ErrorWidgetContainer,
  Loading,
  Press,
  SidewaysScroll,
  TitledSheet,
  type SheetRef,
} from '@/components';
import type { useLoad } from '@/core/hooks/useLoad';
import { SmallPrint } from '@/theme/fonts';
import { CARD_HEIGHT, CARD_WIDTH, SPACE_AROUND } from '@/theme/sizes';
import { DesignPicture } from '../DesignPicture';
import { issueStyles } from '../styles';
import type { Design, PageTexts } from '../types';

/** How much of the previous and of the next design is visible at the sides. */
const PEEK = 50;
const GAP = SPACE_AROUND.medium;

const CardTemplate = ({
  data,
  onCardTemplateClick,
}: {
  data: Design[];
  onCardTemplateClick: (design: Design) => void;
}) => {
  const width = useWindowDimensions().width - 2 * PEEK;
  const height = Math.round((width * CARD_HEIGHT) / CARD_WIDTH);
  return (
    <SidewaysScroll
      snapToInterval={width + GAP}
      decelerationRate="fast"
      style={styles.carousel}
      contentContainerStyle={styles.slides}
    >
      {data.map((design) => (
        <Press
          key={design.id}
          aria-label={design.title || 'طرح کارت'}
          onPress={() => onCardTemplateClick(design)}
          style={[styles.slide, { width }]}
        >
          <DesignPicture imageUrl={design.imageUrl} width={width} height={height} />
          <CustomText {...SmallPrint} textMessage={design.title} textStyle={issueStyles.centred} />
        </Press>
      ))}
    </SidewaysScroll>
  );
};

interface Props {
  modalRef: SheetRef;
  designs: ReturnType<typeof useLoad<Design[]>>;
  texts: PageTexts;
  onCardPatternSelect: (design: Design) => void;
}

/** The sheet in which a card's design is chosen. */
export const CardPatterns = ({ modalRef, designs, texts, onCardPatternSelect }: Props) => {
  const choose = (design: Design) => {
    modalRef.current?.dismiss();
    onCardPatternSelect(design);
  };

  const draw = () => {
    if (designs.loading) return <Loading />;
    if (designs.failed)
      return <ErrorWidgetContainer missing="طرح‌های کارت" getData={designs.reload} style={issueStyles.fill} />;
    if (!designs.data?.length) return <EmptyScreen message="در حال حاضر طرحی برای این کارت وجود ندارد." />;
    return (
      <>
        <View>
          <CustomText textMessage={texts.selectDesignCardPageSubtitle || 'طرح کارت خود را انتخاب نمایید.'} />
          <CustomText {...SmallPrint} textMessage="روی کارت مورد نظر کلیک نمایید." />
        </View>
        <CardTemplate data={designs.data} onCardTemplateClick={choose} />
      </>
    );
  };

  return (
    <TitledSheet ref={modalRef} snapPoints={['65%']} title={texts.selectDesignCardPageTitle || 'انتخاب طرح کارت'}>
      {draw()}
    </TitledSheet>
  );
};

const styles = StyleSheet.create({
  carousel: { marginHorizontal: -SPACE_AROUND.medium },
  slides: { alignItems: 'center', gap: GAP, paddingHorizontal: PEEK },
  slide: { gap: SPACE_AROUND.medium },
});
