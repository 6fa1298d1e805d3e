import { CustomImage } from '@/components';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { WIDGETS_TYPES } from '@/core/constants/widgets';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { Images } from '@/theme/images';
import { WidgetLayout } from '../../frame/WidgetLayout';
import { Tile, TileSkeleton } from '../../tile/Tile';
import { TileText } from '../../tile/TileText';
import { DigitalRialWalletCarousel, type WalletSummary } from './DigitalRialWalletCarousel';

const create = () => {
  navigate(ROUTE_NAMES.digitalRialWalletTermsOfService);
  generatingAnalyticEvent(eventNames.widgetRialDigital);
};

/** Shown to everybody: the screen that it opens knows which types of wallet the customer may create. */
const DigitalRialWalletCreationWidget = () => (
  <Tile onPress={create}>
    <CustomImage source={Images.rialDigitalEmpty} width={125} height={125} />
    <TileText textMessage="ساخت کیف پول" />
  </Tile>
);

export const DigitalRialWalletWidget = () => (
  <WidgetLayout<WalletSummary[]>
    type={WIDGETS_TYPES.DIGITAL_RIAL}
    Content={DigitalRialWalletCarousel}
    Empty={DigitalRialWalletCreationWidget}
    Skeleton={TileSkeleton}
  />
);
