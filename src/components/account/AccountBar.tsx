import { EditButton } from '@/components/control/EditButton';
import { GreenHeader } from '@/components/frame/GreenHeader';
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
  <GreenHeader
    hasBack
    loading={loading}
    headerTitle={number}
    headerSubtitle={title}
    headerIcon={icon}
    writingDirection="ltr"
    hasLeftElement
    leftElement={
      onMorePress && (
        <TourGuideAuxiliaryStep elementName={TourGuideElements.depositDetails.edit}>
          <EditButton isButton color={Colors.light} onPress={onMorePress} />
        </TourGuideAuxiliaryStep>
      )
    }
  />
);
