import '@/assets/getCollectionIcon';
import { getContentData } from '@/state/content/data/getContentData';
import { getLU } from '@/state/content/languageUnits';
import { gState } from '@/state/core/gState';
import { Collection } from './Collection';
import { getCollection, getFavouriteCollectionsArr } from './getCollection';
import { getPreMadeCollections, getPreMadeCollectionsArr } from './getPreMadeCollections';
import { readCollection } from './readCollection';

const coffee = getLU('Coffee')!;
const mainVideo = coffee.getVideoId()!;
const otherVideo = 'Another recording of coffee';

beforeAll(() => {
  coffee.videoIds.push(otherVideo);
  jest.spyOn(console, 'log').mockImplementation();
});
beforeEach(() => jest.mocked(console.log).mockClear());

const makeOwn = (idArr: string[] = []) => new Collection({ id: 'Mine', selfMade: true, idArr });

test('a sign is in a collection once, in the video that was chosen last', () => {
  const collection = makeOwn(['Dog']);
  const entriesAfter = (id: string) => {
    collection.addThing(id);
    return collection.getIdArr();
  };
  expect(entriesAfter('Coffee')).toEqual(['Dog', 'Coffee']);
  expect(entriesAfter(otherVideo)).toEqual(['Dog', otherVideo]);
  expect(collection.getIfVideoIdIsAdded(mainVideo)).toBe(false);
  expect(entriesAfter(mainVideo)).toEqual(['Dog', mainVideo]);
  expect(entriesAfter('No such sign')).toEqual(['Dog', mainVideo]);
  expect(console.log).not.toHaveBeenCalled();
  expect(entriesAfter('Coffee')).toEqual(['Dog', mainVideo]);
  expect(console.log).toHaveBeenCalledWith('This sign has already been added');

  collection.removeThing(mainVideo);
  expect([...collection.getLuIdSet()]).toEqual(['Dog']);
  expect(collection.getIfLuIdIsAdded(coffee)).toBe(false);
});

test('where two devices have chosen different videos of a sign, the later choice counts on both', () => {
  const device = makeOwn(['Coffee', 'Dog']);
  const otherDevice = makeOwn(['Coffee', 'Dog']);
  jest.spyOn(Date, 'now').mockReturnValueOnce(1000).mockReturnValueOnce(1000);
  device.addThing(mainVideo);
  otherDevice.addThing(otherVideo);
  device.mergeChangesOf(otherDevice, true);
  otherDevice.mergeChangesOf(device, true);
  for (const { idArr } of [device, otherDevice]) expect(idArr.toSorted()).toEqual([otherVideo, 'Dog']);
});

test('a stored collection can be restored, including signs that the course lacks', () => {
  const collection = makeOwn(['Dog', otherVideo, 'Long gone', '']);
  const stored = JSON.parse(JSON.stringify(collection.getObjForJSON()));
  expect(stored).toEqual({
    idArr: ['Dog', otherVideo, 'Long gone'],
    lastUpdateMs: 0,
    selfMade: true,
    isPublic: false,
    id: 'Mine',
    slug: 'Mine',
    objectType: 'Collection',
  });
  expect(readCollection(stored, true)).toEqual(collection);
  expect(collection.getIdArr()).toEqual(['Dog', otherVideo]);
  // For other learners it is not editable
  expect(readCollection(stored).getIfSelfMade()).toBeUndefined();
});

test("the course's collections are found once the whole course has loaded", () => {
  gState.contentData = { ...getContentData(), collections: {} };
  expect(getPreMadeCollectionsArr()).toEqual([]);
  gState.contentData = null;
  expect(getPreMadeCollectionsArr().length).toBeGreaterThan(0);
});

test('the collections of the course have their colours, and the one of the day comes first', () => {
  const [first, second, third] = [...getPreMadeCollections().values()];
  expect(getPreMadeCollections().get('Family')!.getColorType()).toBe('green');
  expect(new Collection({ id: 'Colors' }).getColor()).toBe('#BDF2F6');
  expect(new Collection({ id: 'Summer_fun' }).getTitle()).toBe('Summer fun');

  second!.dateFeatured = { from: '2026-06-28', to: '2026-07-10' };
  const getFirstOn = (date: string) => {
    jest.useFakeTimers({ now: new Date(date) });
    return getPreMadeCollectionsArr().slice(0, 3);
  };
  expect(getFirstOn('2026-07-10T23:59')).toEqual([second, first, third]);
  expect(getFirstOn('2026-07-11T00:00')).toEqual([first, second, third]);
  jest.useRealTimers();
});

test('collections are found by ids from outside, those of the course first', () => {
  const own = makeOwn();
  gState.myCollections.set('Mine', own).set('Family', own);
  gState.subscribedCollectionSlugs = ['Mine', '', 'Family', 'Unknown'];
  expect(getCollection('constructor')).toBeUndefined();
  expect(getFavouriteCollectionsArr()).toEqual([own, getPreMadeCollections().get('Family')]);
  expect(() => getCollection('')).toThrow('e4fcc67224');
});
