import { StyleSheet } from 'react-native';
import { CustomImage, GeneralInfoBox, HtmlRenderer, Lottie, ServerIcon, TextButton } from '@/components';
import { findAnimation } from '@/theme/animations';
import { FontSize, VazirFont } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/names';
import { SPACE_AROUND } from '@/theme/sizes';
import { openPage } from '../links';
import type { DescriptionConfig } from '../requestTypes';

const SIDE = 150;

/** On phones, `Image` can't show an SVG. */
const Picture = ({ image }: { image: NonNullable<DescriptionConfig['image']> }) =>
  image.mimeType === 'image/svg+xml' ? (
    <ServerIcon value={image} size={SIDE} style={styles.picture} />
  ) : (
    <CustomImage
      source={{ uri: `data:${image.mimeType};base64,${image.data}` }}
      width={SIDE}
      height={SIDE}
      style={styles.picture}
    />
  );

export const StepDescription = ({ config }: { config: DescriptionConfig }) => {
  const { text, textMimeType, color, icon, link, linkType, image, lottie } = config;
  const isHtml = textMimeType === 'text/html';
  const animation = lottie ? findAnimation(lottie) : undefined;
  return (
    <GeneralInfoBox
      icon={(icon || 'Info') as IconName}
      iconSize={20}
      infoColor={color || undefined}
      fontSize={FontSize.xSmall}
      message={isHtml ? undefined : (text ?? undefined)}
      style={styles.box}
    >
      {isHtml && <HtmlRenderer body={text ?? ''} fontFamily={VazirFont.thin} fontSize={FontSize.xSmall} />}
      {!!link && (
        <TextButton
          label="اطلاعات بیشتر"
          hasIcon={false}
          onPress={() => openPage(linkType === 'EXTERNAL' ? { external_webpage: link } : { internal_page: link })}
          style={styles.link}
        />
      )}
      {!!image?.data && <Picture image={image} />}
      {animation && <Lottie source={animation} autoPlay loop lottieStyle={styles.animation} style={styles.centred} />}
    </GeneralInfoBox>
  );
};

const styles = StyleSheet.create({
  box: { marginTop: SPACE_AROUND.large - SPACE_AROUND.xSmall, marginBottom: 0 },
  link: { alignSelf: 'center', marginTop: SPACE_AROUND.xSmall },
  picture: { alignSelf: 'center', marginVertical: SPACE_AROUND.large },
  centred: { alignSelf: 'center' },
  animation: { width: 200, height: 200 },
});
