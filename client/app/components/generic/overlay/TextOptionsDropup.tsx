import type { ReactElement, ReactNode } from 'react';
import { Button } from '@/components/generic/button/Button';
import { Div } from '@/components/generic/Div';
import { SubComponent } from '@/components/generic/SubComponent';
import { closeDropup, closeDropupAfter } from '@/state/core/dropup';
import type { TextId } from '@/texts/table';
import { DropupHeaderRow } from './DropupHeaderRow';

export interface TextOptionsDropupProps {
  /** Texts are shown untranslated, ids are translated. The header row appears for an empty text, too. */
  headerText?: string;
  headerTextId?: TextId;
  bodyText?: string;
  bodyTextId?: TextId;
  yesButtonText?: string;
  yesButtonTextId?: TextId;
  noButtonText?: string;
  noButtonTextId?: TextId;
  onPressYes?: () => void;
  onPressNo?: () => void;
  hideNoButton?: boolean;
  /** With false, the sheet stays open after the button's handler. */
  closeOnYes?: boolean;
  closeOnNo?: boolean;
}

/** The content of a sheet with a question and one or two buttons. */
export class TextOptionsDropup extends SubComponent<TextOptionsDropupProps> {
  onPressBack = closeDropup;
  onPressYes = () => this.answer(this.props.onPressYes, this.props.closeOnYes);
  onPressNo = () => this.answer(this.props.onPressNo, this.props.closeOnNo);

  private answer(handler: (() => void) | undefined, closes = true): void {
    if (closes) closeDropupAfter(() => handler?.());
    else handler?.();
  }

  showHeader(): boolean {
    return this.props.headerText !== undefined || this.props.headerTextId !== undefined;
  }

  headerRow(): ReactElement {
    const { headerText, headerTextId } = this.props;
    return (
      <DropupHeaderRow
        text={headerText}
        textId={headerTextId}
        label="Close text options dropup sheet"
        onPress={this.onPressBack}
      />
    );
  }

  /** Scrolls if the text is too long, so that the buttons stay on screen. */
  bodyText(): ReactNode {
    const { bodyText, bodyTextId } = this.props;
    if (!bodyText && !bodyTextId) return null;
    return (
      <Div
        makeScrollable
        makeStandardWidth
        putSelfCenterHorizontal
        marginTopCW={this.showHeader() ? 14 : 0}
        extraStyleParams={{ flexShrink: 1 }}
      >
        <Div
          text={bodyText}
          textId={bodyTextId}
          boldLevelHighlightedSegments={4}
          fontSizeFS={16}
          lineHeightFS={20}
          color="#23292C"
          textAlignCenter
          // A fraction of a pixel would make the area scrollable, and so a stop for the Tab key
          overflow="hidden"
        />
      </Div>
    );
  }

  noButton(): ReactNode {
    const { hideNoButton, noButtonText, noButtonTextId = 'No' } = this.props;
    if (hideNoButton) return null;
    return (
      <Div marginTopCW={10}>
        <Button text={noButtonText} textId={noButtonTextId} onPress={this.onPressNo} showTextOnly />
      </Div>
    );
  }

  render(): ReactElement {
    const { yesButtonText, yesButtonTextId = 'Yes' } = this.props;
    return (
      <Div
        paddingTopCW={20}
        paddingBottomCW={24}
        paddingHorizontalCW={24}
        extraStyleParams={{ flexShrink: 1 }}
      >
        {this.showHeader() && this.headerRow()}
        {this.bodyText()}
        <Div marginTopCW={18} makeStandardWidth putSelfCenterHorizontal>
          <Button text={yesButtonText} textId={yesButtonTextId} onPress={this.onPressYes} />
          {this.noButton()}
        </Div>
      </Div>
    );
  }
}
