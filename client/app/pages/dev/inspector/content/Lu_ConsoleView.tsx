import type { ReactElement, ReactNode } from 'react';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import type { LanguageUnit } from '@/state/content/LanguageUnit';
import { getRandomColorFromSeed } from '../getRandomColorFromSeed';
import type { ContentViewProps } from './ContentViewProps';
import { DevCopyText } from './DevCopyText';
import { Lu_ConsoleView_StaticTasks } from './Lu_ConsoleView_StaticTasks';
import { splitCustomGloss } from './splitCustomGloss';
import { VideoIdOrLuTextWithPopup } from './VideoIdOrLuTextWithPopup';

/** Fields that corrections from the server can add to a sign. */
interface PatchedFields {
  devSearchTags?: string[];
  modified?: { newLuId?: string; oldLuId?: string; oldGloss?: string };
}

const nameSize = 12;

/** Shows a sign with its names, videos, gloss, notes and handcrafted tasks. */
export class Lu_ConsoleView extends SubComponent<ContentViewProps<LanguageUnit>> {
  constructor(props: ContentViewProps<LanguageUnit>) {
    super(props);
    this.subTo = `doLuOverwrites ${props.value.getId()}`;
  }

  render(): ReactElement {
    const { value: lu, sf } = this.props;
    const { modified }: PatchedFields = lu as PatchedFields;
    return (
      <Div divId="d169" putContentCenter>
        <Div divId="d170" text="LU" fontSizeFS={10 * sf} />
        <Div divId="d171" putContentCenter>
          {this.matchTags()}
          <VideoIdOrLuTextWithPopup
            lu={lu}
            text={modified?.newLuId}
            oldLuId={modified?.oldLuId}
            fontSizeNum={nameSize * sf}
            makeBoldest
            addVideoIdList
          />
          {modified?.oldGloss && (
            <Div text={modified.oldGloss} extraStyleParams={{ textDecorationLine: 'line-through' }} />
          )}
          {this.customGloss()}
          {this.glossButtonOverlaps()}
          {this.processNotes()}
          <DevCopyText text={`🔎 |${lu.getId()}|`} />
          <Lu_ConsoleView_StaticTasks lu={lu} sf={sf} />
        </Div>
      </Div>
    );
  }

  private matchTags(): ReactNode {
    const { value, sf } = this.props;
    const { devSearchTags }: PatchedFields = value as PatchedFields;
    if (!devSearchTags) return null;
    return (
      <Div divId="d173" putContentCenter>
        <Div divId="d174" text="Match-tags:" fontSizeFS={6.5 * sf} />
        <Div divId="d175" flexDirection flexWrap justifyContent="center" gapCW={3}>
          {devSearchTags.map((tag) => (
            <Div
              key={tag}
              divId="d172"
              text={tag}
              fontSizeFS={7.5 * sf}
              paddingHorizontalCW={3}
              borderRadiusCW={4}
              backgroundColor={getRandomColorFromSeed(tag)}
              boxShadow="0px 1px 2px rgba(0, 0, 0, 0.15)"
            />
          ))}
        </Div>
      </Div>
    );
  }

  private customGloss(): ReactNode {
    const { value: lu, sf } = this.props;
    const gloss = lu.getCustomGloss();
    const fontSizeFS = 10 * sf;
    if (!gloss) {
      return lu.getIfSentence() && <Div divId="d177" text="(No custom gloss)" fontSizeFS={fontSizeFS} />;
    }
    return (
      <Div divId="d179" flexDirection flexWrap justifyContent="center">
        {splitCustomGloss(lu, gloss).map((piece, index) => {
          const key = `${index} ${piece.text}`;
          if (!piece.lu) return <Div key={key} divId="d178" text={piece.text} fontSizeFS={fontSizeFS} />;
          return <VideoIdOrLuTextWithPopup key={key} {...piece} fontSizeNum={nameSize * sf} />;
        })}
      </Div>
    );
  }

  private glossButtonOverlaps(): ReactNode {
    const { value, sf } = this.props;
    const overlaps = value.glossButtonOverlaps as string[] | undefined;
    if (!overlaps) return null;
    return (
      <Div
        divId="d176"
        text={['Gloss-button overlaps:', ...overlaps].join('\n')}
        fontSizeFS={10 * sf}
        marginTopCW={6}
        textAlignCenter
      />
    );
  }

  private processNotes(): ReactNode {
    const { value, sf } = this.props;
    const notes = Object.entries(value.processNotes);
    if (notes.length === 0) return null;
    return (
      <Div divId="d181" marginTopCW={6} putContentCenter>
        <Div divId="d182" text="Process-notes:" fontSizeFS={7 * sf} />
        {notes.map(([name, text]) => (
          <Div key={name} divId="d180" text={`[${name}] ${text}`} fontSizeFS={8 * sf} />
        ))}
      </Div>
    );
  }
}
