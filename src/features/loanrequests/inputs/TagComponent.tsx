import { StyleSheet, View } from 'react-native';
import { Label, MarriedStateTemplate } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';
import { offeredTags } from '../form/values';
import { Description, ErrorMessage } from './notes';
import type { InputProps } from './types';

export const TagComponent = ({ parameter, value, setValue, validation, inputValues }: InputProps) => {
  const tags = offeredTags(parameter, inputValues);
  const label = parameter.label ?? undefined;
  return (
    <View>
      {tags.length > 0 && (
        <>
          <Label label={label} />
          <View role="radiogroup" aria-label={label} style={styles.tiles}>
            {tags.map(({ code, value: name }) => (
              <MarriedStateTemplate
                key={code}
                item={{ name: name ?? '', selected: code === value }}
                onPress={() => setValue(code)}
                style={styles.tile}
              />
            ))}
          </View>
          <Description description={parameter.description} />
        </>
      )}
      <ErrorMessage validation={validation} />
    </View>
  );
};

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE_AROUND.xSmall },
  tile: { flexGrow: 1 },
});
