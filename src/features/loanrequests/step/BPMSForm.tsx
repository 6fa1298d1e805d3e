import { StyleSheet, View } from 'react-native';
import { IsAllowed, Press, Svg } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { BPMS_TYPES } from '@/core/constants/services';
import { navigate, replace } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { BpmsStepContainer } from './BpmsStepContainer';
import { NEW_REQUEST } from './rules';
import { useServiceRequest } from './useServiceRequest';

export const BPMSForm = ({ route }: ScreenProps<'bpmsForm'>) => {
  const { id = BPMS_TYPES.LOAN.id, type = BPMS_TYPES.LOAN.type, data, steps, info } = route.params ?? {};
  const request = useServiceRequest(id, data?.id ?? NEW_REQUEST, info?.id);
  const { requestId, step } = request;

  const icons = (
    <View style={styles.icons}>
      {requestId !== NEW_REQUEST && (
        <IsAllowed mustHave={PERMISSION_KEYS.BPMS_COMMENT}>
          <HeaderIcon icon="Chat" label="گفتگو" onPress={() => navigate(ROUTE_NAMES.bpmsComment, { requestId })} />
        </IsAllowed>
      )}
      <IsAllowed mustHave={PERMISSION_KEYS.BPMS_GUID}>
        <HeaderIcon
          icon="InfoCircle"
          label="راهنما"
          onPress={() => navigate(ROUTE_NAMES.bpmsGuide, { steps, step, info })}
        />
      </IsAllowed>
    </View>
  );

  // The `key` resets the page for each step: scrolled to the top, and without the errors and the consent of the
  // previous one.
  return (
    <BpmsStepContainer
      key={request.serial}
      request={request}
      formType={type}
      icons={icons}
      onBack={() => replace(ROUTE_NAMES.bpms, { type, id })}
    />
  );
};

// Without `wide`, which enlarges the area that can be pressed: the two icons are side by side, and their areas would
// overlap.
const HeaderIcon = ({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) => (
  <Press onPress={onPress} aria-label={label} style={styles.icon}>
    <Svg name={icon} size={24} color={Colors.light} />
  </Press>
);

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', marginEnd: -10 },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
