import { type AssetId, assets, registerAssetSources, registerLottieIdCheck } from './assets';

const ids = Object.keys(assets.assets) as AssetId[];

test('every id returns a source that fits its type', async () => {
  expect(ids).toHaveLength(627);
  for (const id of ids) {
    const source: unknown = assets.get(id);
    expect(assets.getIfCanGet(id)).toBe(true);
    if (source instanceof Promise)
      expect((await source).default).toMatchObject({ layers: expect.any(Array) });
    else if (assets.getIfLottieId(id)) expect(source).toMatchObject({ layers: expect.any(Array) });
    else if (typeof source === 'string') expect(source).toMatch(/^<svg.*<\/svg>$/s);
    // The test environment replaces references to files
    else expect(source).toBeTruthy();
  }
});

test('pictures are loaded when they are first used', () => {
  jest.isolateModules(() => {
    const loaded: string[] = [];
    jest.doMock(
      './iconSvgSources/TopBar_Back.generated',
      () => loaded.push('TopBar_Back') && { default: '<svg/>' },
    );
    jest.doMock(
      './iconSvgSources/TopBar_Exit.generated',
      () => loaded.push('TopBar_Exit') && { default: '<svg/>' },
    );
    const fresh: typeof import('./assets') = require('./assets');
    expect(loaded).toEqual([]);
    fresh.assets.get('TopBar_Back');
    fresh.assets.get('TopBar_Back');
    expect(loaded).toEqual(['TopBar_Back']);
  });
});

test('only five icons take a colour, and it stands in one place', () => {
  const isText = (id: AssetId) => typeof assets.get(id) === 'string';
  const colorable = ids.filter(
    (id) => isText(id) && assets.getColored(id, '#ABCDEF') !== assets.getColored(id, '#123456'),
  );
  expect(colorable.sort()).toEqual(['Accuracy', 'Play', 'PuzzleMatch', 'Running', 'Stopwatch']);
  for (const id of colorable) {
    const inColor = String(assets.getColored(id, '#ABCDEF'));
    expect(inColor.split('fill="#ABCDEF"')).toHaveLength(2);
    expect(inColor.replace('#ABCDEF', '#000000')).toBe(assets.get(id));
  }
});

test('an unknown id throws an error that names it, also "constructor"', () => {
  for (const id of ['Nothing', 'constructor', 'topbar_back', 'moduleIcon_Apple_inactive']) {
    expect(assets.getIfCanGet(id)).toBe(false);
    expect(() => assets.get(id as AssetId)).toThrow(`Didn't find asset ${id}`);
    expect(() => assets.getHeightAndWidth({ type: id as AssetId, width: 1, height: 1 })).toThrow(
      `!assetObj ${id}`,
    );
  }
});

test.each([
  [{ width: 100 }, { width: 100, height: 50 }],
  [{ height: 50 }, { width: 100, height: 50 }],
  [
    { maxWidth: 300, maxHeight: 50 },
    { width: 100, height: 50 },
  ],
  [{ maxHeight: 80 }, { width: 160, height: 80 }],
  [
    { width: 100, height: 100, maxWidth: 50, maxHeight: 40 },
    { width: 40, height: 40 },
  ],
  [
    { width: 0, height: 30 },
    { width: 60, height: 30 },
  ],
  [{}, { width: Number.NaN, height: Number.NaN }],
])('a picture of 200 by 100 given %j measures %j', (sides, size) => {
  registerAssetSources({ Wide: { w: 200, h: 100, xml: '<svg/>' } });
  expect(assets.getHeightAndWidth({ type: 'Wide' as AssetId, ...sides })).toEqual(size);
});

test('pictures and animation ids can be added while the app runs', () => {
  registerAssetSources(undefined);
  registerAssetSources({ Late: { xml: '<svg>late</svg>' } });
  expect(assets.getColored('Late' as AssetId, 'red')).toBe('<svg>late</svg>');

  registerLottieIdCheck('no function');
  registerLottieIdCheck(() => {
    throw new Error('counts as no');
  });
  expect(assets.getIfLottieId('Late')).toBe(false);
  registerLottieIdCheck((id: unknown) => id === 'Late');
  expect(assets.getIfLottieId('Late')).toBe(true);
});
