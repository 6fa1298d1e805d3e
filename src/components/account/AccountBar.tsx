import { EditButton } from '@/components/control/EditButton';
import { BackArrow } from '@/components/frame/BackArrow';
import { BarRow } from '@/components/frame/BarRow';
import { BarTitle } from '@/components/frame/BarTitle';
import { GreenHeader } from '@/components/frame/GreenHeader';
import { DepositNumberSkeleton } from '@/components/rows/HeaderSkeletons';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { TourGuideElements } from '@/components/tour/TourGuideElements';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';

interface Props {
  /** Of the deposit or card, as it is shown. */
  number?: string;
  title?: string;
  icon?: IconName;
  loading?: boolean;
  /** Without it there are no dots. */
  onMorePress?: () => void;
}

/** The bar of a deposit's or a card's page. It leads back while the page is loading too. */
export const AccountBar = ({ number, title, icon, loading = false, onMorePress }: Props) => (
  <GreenHeader>
    <BarRow
      start={<BackArrow />}
      end={
        onMorePress && (
          <TourGuideAuxiliaryStep elementName={TourGuideElements.depositDetails.edit}>
            <EditButton isButton color={Colors.light} onPress={onMorePress} />
          </TourGuideAuxiliaryStep>
        )
      }
    >
      {loading ? (
        <DepositNumberSkeleton />
      ) : (
        <BarTitle title={number} subtitle={title} icon={icon} writingDirection="ltr" />
      )}
    </BarRow>
  </GreenHeader>
);
