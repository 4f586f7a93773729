import { type ReactNode, useEffect } from 'react';
import { Div } from '@/components/generic/Div';
import { InputField } from '@/components/generic/inputField/InputField';
import { getInputField } from '@/components/generic/inputField/InputFieldObj';
import { browsePageParams } from '../browsePageParams';
import { startPreCache } from '../startPreCache';

export function BrowseSearchField(): ReactNode {
  useEffect(() => startPreCache('BrowseSearchField runChunks'), []);
  const field = getInputField('search');
  if (!field) {
    report('!searchField');
    return null;
  }
  return (
    <Div {...browsePageParams.searchField}>
      <InputField obj={field} />
    </Div>
  );
}
