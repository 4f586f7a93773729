import { Component, type ReactElement } from 'react';
import { Div } from '@/components/generic/Div';
import { copyButtons } from './buttons/copyButtons';
import { goToButtons } from './buttons/goToButtons';
import { getGrandTourElementButtons, grandTourButtons } from './buttons/grandTourButtons';
import { navbarButtons } from './buttons/navbarButtons';
import { getOtherButtons, type PanelToggles } from './buttons/otherButtons';
import { playthroughButtons } from './buttons/playthroughButtons';
import { randomLessonButtons } from './buttons/randomLessonButtons';
import { testingButtons } from './buttons/testingButtons';
import type { DevButtons } from './DevButton';
import { MiniButton_DevUserThingie } from './MiniButton_DevUserThingie';

/** The commands of the panel, in titled sections. */
export class DevUserThingie_Buttons extends Component<PanelToggles> {
  render(): ReactElement {
    return (
      <Div putContentCenter>
        {this.renderSection('Navbar', navbarButtons)}
        {this.renderSection('Go-to', goToButtons)}
        {this.renderSection('Grand tour', grandTourButtons)}
        {this.renderSection('Grand tour, elements', getGrandTourElementButtons())}
        {this.renderSection('Random lesson', randomLessonButtons)}
        {this.renderSection('Copy', copyButtons)}
        {this.renderSection('Playthrough', playthroughButtons)}
        {this.renderSection('Testing', testingButtons)}
        {this.renderSection('Other', getOtherButtons(this.props))}
      </Div>
    );
  }

  renderSection(title: string, buttons: DevButtons): ReactElement | null {
    const shown = Object.entries(buttons).filter(([, { getIfShown }]) => getIfShown?.() ?? true);
    if (shown.length === 0) return null;
    return (
      <Div key={title} marginBottomCW={4} putContentCenter>
        <Div text={title} fontSizeFS={9} marginBottomCW={2} />
        <Div flexDirection flexWrap justifyContent="center">
          {shown.map(([name, { getIfShown, ...button }]) => (
            <MiniButton_DevUserThingie key={name} {...button} />
          ))}
        </Div>
      </Div>
    );
  }
}
