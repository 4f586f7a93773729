import type { ReactElement } from 'react';
import { View } from 'react-native';
import { SubComponent } from '@/components/generic/SubComponent';
import { gState } from '@/state/core/gState';
import { InputField } from './InputField';

export class ActiveInputFields extends SubComponent {
  subTo = 'Active fields were replaced' as const;

  render(): ReactElement {
    if (!gState.activeInputFields) throw new Error('88f2e27ca9');
    return (
      <View style={{ marginHorizontal: 'auto' }}>
        {gState.activeInputFields.map((obj) => (
          <InputField key={obj.getId()} obj={obj} />
        ))}
      </View>
    );
  }
}
