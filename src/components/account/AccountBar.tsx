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
  /** The number of the deposit or card, as it is shown. */
  number?: string;
  title?: string;
  icon?: IconName;
  loading?: boolean;
  /** Opens the account's menu. Without it there is no menu button. */
  onMorePress?: () => void;
}

/** The title bar of a deposit's or a card's page. Its back button works while the page is loading too. */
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
