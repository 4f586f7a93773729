import { Component, type ReactElement, type ReactNode } from 'react';
import { TextInput } from 'react-native';
import { Div } from '@/components/generic/Div';
import { cw, fs } from '@/layout/units';
import { notify } from '@/state/core/notify';
import { homePageLayoutParams } from './homePageLayoutParams';

const settingsBoxParams = {
  box: { marginTopCW: 100, paddingCW: 10, backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  title: { boldLevel: 3, marginBottomCW: 10 },
  row: { marginTopCW: 10 },
  fieldName: { fontSizeFS: 10, marginBottomCW: 4 },
  toggle: { widthCW: 40, heightCW: 20, borderRadiusCW: 10, paddingCW: 2 },
  knob: { sizeCW: 16, borderRadiusCW: 8, backgroundColor: 'white' },
  colorOn: '#4CD964',
  colorOff: '#ccc',
  input: {
    widthCW: 200,
    borderWidthCW: 1,
    borderColor: '#ccc',
    paddingCW: 4,
    borderRadiusCW: 4,
    fontSizeFS: 12,
  },
  notifyDelayMs: 3000,
};

type Value = boolean | number | string;
type Params = Record<string, Value | object>;

/** Lets developers change the map's layout. The app re-renders shortly after the last change. */
export class SettingsBox extends Component {
  private notifyTimer?: ReturnType<typeof setTimeout>;

  render(): ReactNode {
    if (!homePageLayoutParams.lessonPath_showSettingsBox) return null;
    return (
      <Div {...settingsBoxParams.box}>
        <Div text="Settings" {...settingsBoxParams.title} />
        {this.renderSettings(homePageLayoutParams)}
      </Div>
    );
  }

  /** Returns the inputs of all settings, with nested ones in the same list. */
  private renderSettings(params: Params): ReactNode[] {
    return Object.entries(params).flatMap(([key, value]) =>
      typeof value === 'object'
        ? this.renderSettings(value as Params)
        : this.renderSetting(params, key, value),
    );
  }

  private renderSetting(params: Params, key: string, value: Value): ReactElement {
    return (
      <Div key={key} {...settingsBoxParams.row}>
        <Div text={key} {...settingsBoxParams.fieldName} />
        {typeof value === 'boolean'
          ? this.renderToggle(params, key, value)
          : this.renderInput(params, key, value)}
      </Div>
    );
  }

  private renderToggle(params: Params, key: string, value: boolean): ReactElement {
    const { toggle, knob, colorOn, colorOff } = settingsBoxParams;
    return (
      <Div
        {...toggle}
        role="switch"
        aria-label={key}
        aria-checked={value}
        backgroundColor={value ? colorOn : colorOff}
        alignItems={value ? 'flex-end' : 'flex-start'}
        onPress={() => this.updateSetting(params, key, !value)}
      >
        <Div {...knob} />
      </Div>
    );
  }

  private renderInput(params: Params, key: string, value: number | string): ReactElement {
    const { widthCW, borderWidthCW, borderColor, paddingCW, borderRadiusCW, fontSizeFS } =
      settingsBoxParams.input;
    const isNumber = typeof value === 'number';
    return (
      <TextInput
        aria-label={key}
        defaultValue={String(value)}
        keyboardType={isNumber ? 'numeric' : 'default'}
        onChangeText={(text) => {
          const typed = isNumber ? Number.parseFloat(text) : text;
          // An empty input keeps the last number
          if (!Number.isNaN(typed)) this.updateSetting(params, key, typed);
        }}
        style={{
          width: cw(widthCW),
          borderWidth: Math.max(1, cw(borderWidthCW)),
          borderColor,
          padding: cw(paddingCW),
          borderRadius: cw(borderRadiusCW),
          fontSize: fs(fontSizeFS),
        }}
      />
    );
  }

  private updateSetting(params: Params, key: string, value: Value): void {
    params[key] = value;
    this.forceUpdate();
    clearTimeout(this.notifyTimer);
    this.notifyTimer = setTimeout(() => notify('ALL_FIELDS'), settingsBoxParams.notifyDelayMs);
  }
}
