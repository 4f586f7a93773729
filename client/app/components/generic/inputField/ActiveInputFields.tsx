import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useTopics } from '@/components/generic/useTopics';
import { gState } from '@/state/core/gState';
import { InputField } from './InputField';

export function ActiveInputFields(): ReactElement {
  useTopics('Active fields were replaced');
  if (!gState.activeInputFields) throw new Error('88f2e27ca9');
  return (
    <View style={{ marginHorizontal: 'auto' }}>
      {gState.activeInputFields.map((obj) => (
        <InputField key={obj.getId()} obj={obj} />
      ))}
    </View>
  );
}
