import { type ReactNode, useEffect } from 'react';
import { Div } from '@/components/generic/Div';
import { InputFieldField } from '@/components/generic/inputField/InputFieldField';
import { getInputField } from '@/components/generic/inputField/InputFieldObj';
import { startPreCache } from '../startPreCache';
import { collectionEditSearchFieldParams } from './collectionEditParams';

export function CollectionEdit_SearchField(): ReactNode {
  useEffect(() => startPreCache('CollectionEdit_SearchField runChunks'), []);
  const field = getInputField('add-lu-search');
  if (!field) {
    report('!searchField');
    return null;
  }
  return (
    <Div {...collectionEditSearchFieldParams} alignItems="center">
      <InputFieldField obj={field} />
    </Div>
  );
}
