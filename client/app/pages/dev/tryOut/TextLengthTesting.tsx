import { Component, type ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { getCharArr } from './getCharArr';
import { printWidthTable } from './measuredLetterLengthData';
import { TextSizeTest } from './TextSizeTest';

const params = {
  fontFamilies: ['Regular', 'Medium', 'SemiBold', 'Bold'],
  fontSize: 25,
  repetitions: 10,
  printDelayMs: 5000,
};

export const getCharNTimes = (character: string, n: number) => character.repeat(Math.max(0, n));

/** Measures the width of each letter on this device, and prints the table for `getTextLengthEstimate`. */
export class TextLengthTesting extends Component {
  private readonly characters = getCharArr();

  componentDidMount(): void {
    setTimeout(printWidthTable, params.printDelayMs);
  }

  render(): ReactElement {
    return this.generateForAllCommonlyUsedChars();
  }

  /** Renders all rows at once, because a virtual list measures only visible ones. */
  generateForAllCommonlyUsedChars(): ReactElement {
    return (
      <ScrollView
        contentContainerStyle={{
          flexGrow: 1,
          justifyContent: 'center',
          alignItems: 'center',
          backgroundColor: 'white',
        }}
      >
        {this.characters.flatMap((character) =>
          params.fontFamilies.map((fontFamily) => (
            <TextSizeTest
              key={`${character} ${fontFamily}`}
              text={getCharNTimes(character, params.repetitions)}
              fontFamily={fontFamily}
              fontSize={params.fontSize}
            />
          )),
        )}
      </ScrollView>
    );
  }
}
