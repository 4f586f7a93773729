import type { ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { homePageLayoutParams } from './homePageLayoutParams';

const newModuleSeperatorParams = {
  label: { fontSizeFS: 16, color: '#5e5e5e', boldLevel: 3, marginHorizontalCW: 14 },
  line: { heightCW: 1, backgroundColor: '#5e5e5e' },
  opacity: 0.8,
};

/** The title of a module between two lines. */
export function NewModuleSeperator({ moduleName }: { moduleName: string }): ReactElement {
  const extraStyleParams = { opacity: newModuleSeperatorParams.opacity };
  const line = <Div {...newModuleSeperatorParams.line} flexGrow extraStyleParams={extraStyleParams} />;
  return (
    <Div
      makeStandardWidth
      heightCW={homePageLayoutParams.cwNewModuleSeperatorLabelHeight}
      marginTopCW={homePageLayoutParams.cwNewModuleSeperatorMarginTop}
      marginBottomCW={homePageLayoutParams.cwNewModuleSeperatorMarginBottom}
      flexDirection="row"
      putContentCenter
    >
      {line}
      <Div
        role="heading"
        text={moduleName}
        {...newModuleSeperatorParams.label}
        numberOfLines={1}
        extraStyleParams={extraStyleParams}
      />
      {line}
    </Div>
  );
}
