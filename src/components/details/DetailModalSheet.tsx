import { StyleSheet, View } from 'react-native';
import { iconOf, runAction, valueOf, type ActionItem, type ActionValues } from '@/components/actions/ActionItem';
import { Svg } from '@/components/icon/Svg';
import { Loading } from '@/components/lottie/Loading';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { Colors } from '@/theme/colors';
import { DetailsStyles } from '@/theme/details';
import { SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { ActionRows } from './ActionRows';

interface Props extends ActionValues {
  /** Up to four tiles side by side. */
  mainActions?: readonly ActionItem[];
  /** Numbers to copy; those that the account doesn't have are left out. */
  copyActions?: readonly ActionItem[];
  /** Each one is shown in a separate box. */
  secondaryActoins?: readonly ActionItem[];
  otherActoins?: readonly ActionItem[];
  loading?: boolean;
  loadingDescription?: string;
  /** The key of the sheet's own tour. */
  tourKey?: string;
}

/** A longer number has no room beside its title. */
const LONGEST_SHOWN = 25;

const run = (item: ActionItem) => runAction(item, undefined);

/**
 * The contents of a sheet with further actions for a card, an account or a receipt. Any other property is a value to
 * which the items can refer by its name, such as the card's number.
 */
export const DetailModalSheet = ({
  mainActions = [],
  copyActions = [],
  secondaryActoins = [],
  otherActoins = [],
  loading = false,
  loadingDescription,
  tourKey,
  ...values
}: Props) => {
  const copies = copyActions.filter((item) => valueOf(item, values));
  const shownNumber = (item: ActionItem) => {
    const number = item.showValue ? valueOf(item, values) : undefined;
    return number && number.length <= LONGEST_SHOWN ? number : undefined;
  };

  return (
    <View>
      <View style={styles.groups}>
        {mainActions.length > 0 && (
          <View style={styles.tiles}>
            {mainActions.map((item, index) => (
              <TourGuideAuxiliaryStep key={index} elementName={item.tourGuideElementName} tourKey={tourKey}>
                <Press
                  onPress={() => run(item)}
                  style={[DetailsStyles.modalMainActionsItems, item.disabled && styles.disabled]}
                >
                  <Svg name={iconOf(item, values)} size={28} color={Colors.primary} />
                  <CustomText
                    {...SmallPrint}
                    textMessage={item.title}
                    color={Colors.primary}
                    style={styles.tileTitle}
                  />
                </Press>
              </TourGuideAuxiliaryStep>
            ))}
          </View>
        )}
        {copies.length > 0 && (
          <ActionRows
            items={copies}
            values={values}
            tourKey={tourKey}
            onPress={(item) => runAction(item, valueOf(item, values))}
            numberOf={shownNumber}
          />
        )}
        {secondaryActoins.map((item, index) => (
          <ActionRows key={index} items={[item]} values={values} tourKey={tourKey} onPress={run} />
        ))}
        {otherActoins.length > 0 && <ActionRows items={otherActoins} values={values} tourKey={tourKey} onPress={run} />}
      </View>
      {loading && <Loading description={loadingDescription} />}
    </View>
  );
};

const styles = StyleSheet.create({
  groups: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
  tileTitle: { marginTop: INNER_CARD_SPACE.xxSmall },
  disabled: { opacity: 0.7 },
});
