import { otherTabs } from '@/platform/storage/otherTabs';
import { textStore } from '@/platform/storage/textStore';
import { type RealServer, startRealServer } from '@/playthrough/severalDevices/startRealServer';
import { editionData } from '@/state/core/editionData';
import { gState, ResetOnLogout } from '@/state/core/gState';
import { Stats } from '@/state/progress/records/Stats';
import { cancelScheduledSaves } from '@/state/progress/scheduledSaves';
import { getAllKeys, getItem, removeItem, setItem } from '@/state/storage/keyValueStore';
import { createCollection } from './createCollection';
import { fetchCollection } from './fetchCollection';
import { fetchCollectionsForUser } from './fetchCollectionsForUser';
import { fetchCollectionsForUser_AsyncStorage } from './fetchCollectionsForUser_AsyncStorage';
import {
  persistUserCollection,
  persistUserCollection_Server,
  sendUnsentCollections,
} from './persistUserCollection';
import { requestForUser } from './requestForUser';
import { setOrRemoveAsFavourite } from './setOrRemoveAsFavourite';
import { getIdsOfUnsentCollections } from './unsentCollections';

const realFetch = globalThis.fetch;
let server: RealServer;
let isOnline: boolean;
let ada: string;
let reports: unknown[];
let hearOfStoredText: Parameters<typeof otherTabs.onStore>[0];

beforeAll(async () => {
  otherTabs.onStore = (listener) => {
    hearOfStoredText = listener;
  };
  server = await startRealServer();
  editionData.serverRoot = server.root;
  ada = await server.logIn('ada@example.org');
});
beforeEach(() => {
  isOnline = true;
  globalThis.fetch = async (...args) => {
    if (!isOnline) throw new Error('Network request failed');
    return realFetch(...args);
  };
  reports = [];
  globalThis.report = async (label) => void reports.push(label);
  startDevice(new Map());
});
afterAll(async () => {
  cancelScheduledSaves();
  globalThis.fetch = realFetch;
  await server.close();
});

/** Starts the app on a device with these stored texts. */
function startDevice(texts: Map<string, string>, token: string | null = ada): void {
  for (const key of getAllKeys()) removeItem(key);
  for (const [key, text] of texts) setItem(key, text);
  Object.assign(gState, new ResetOnLogout(), { authToken: token, statsObject: new Stats() });
}

const readStore = () => new Map(getAllKeys().map((key) => [key, getItem(key)!]));
/** Resolves after all earlier requests, because the queue sends one at a time. */
const waitForServer = () => requestForUser({ label: 'wait', path: '/api/fetchCollectionsForUser' });
const getTitles = () => [...gState.myCollections.values()].map((collection) => collection.getTitle());

test('a collection made without a connection survives the end of the app, and reaches the other device', async () => {
  isOnline = false;
  const collection = createCollection('Kitchen');
  collection.addThing('Coffee');
  persistUserCollection(collection);
  await waitForServer();
  expect(reports).toContain('persistUserCollection_Server');

  startDevice(readStore());
  isOnline = true;
  await fetchCollectionsForUser();
  await waitForServer();

  startDevice(new Map());
  await fetchCollectionsForUser();
  expect(getTitles()).toEqual(['Kitchen']);
  expect([...gState.myCollections.values()][0]!.getIdArr()).toEqual(['Coffee']);
});

test('an older version from the server never replaces later changes, and merging keeps the same object', async () => {
  const collection = createCollection('Pets');
  await waitForServer();
  isOnline = false;
  collection.addThing('Dog');
  persistUserCollection(collection);
  await waitForServer();
  isOnline = true;
  await fetchCollectionsForUser();
  expect(gState.myCollections.get(collection.getId())).toBe(collection);
  expect(collection.getIdArr()).toEqual(['Dog']);
  await waitForServer();

  // The other device adds a sign
  const textsOfPhone = readStore();
  startDevice(new Map());
  await fetchCollectionsForUser();
  const onTablet = gState.myCollections.get(collection.getId())!;
  onTablet.addThing('Coffee');
  persistUserCollection(onTablet);
  await waitForServer();
  startDevice(textsOfPhone);
  await fetchCollectionsForUser();
  expect(gState.myCollections.get(collection.getId())!.getIdArr()).toEqual(['Dog', 'Coffee']);
});

test('changes in quick succession all count, and so does a later one of another device', async () => {
  const onPhone = createCollection('Diary');
  onPhone.addThing('Dog');
  onPhone.addThing('Coffee');
  await persistUserCollection_Server(onPhone);
  onPhone.removeThing('Coffee');
  persistUserCollection(onPhone);
  // The request has been sent, but not answered
  await new Promise((resolve) => setTimeout(resolve));
  onPhone.addThing('Coffee');
  onPhone.setIfPublic(true);
  persistUserCollection(onPhone);
  await waitForServer();
  const textsOfPhone = readStore();
  startDevice(new Map());
  await fetchCollectionsForUser();
  const onTablet = gState.myCollections.get(onPhone.getId())!;
  expect(onTablet.getIdArr()).toEqual(['Dog', 'Coffee']);
  onTablet.setIfPublic(false);
  persistUserCollection(onTablet);
  await waitForServer();
  startDevice(textsOfPhone);
  await fetchCollectionsForUser();
  expect(gState.myCollections.get(onPhone.getId())!.getIfPublic()).toBe(false);
});

test("a change is sent again if the reply was lost or didn't come from the server", async () => {
  const { fetch } = globalThis;
  const onPhone = createCollection('Train');
  onPhone.addThing('Dog');
  onPhone.addThing('Hello');
  await persistUserCollection_Server(onPhone);
  globalThis.fetch = async (...args) => {
    await fetch(...args);
    throw new Error('Network request failed');
  };
  onPhone.removeThing('Hello');
  await persistUserCollection_Server(onPhone);
  globalThis.fetch = async () => new Response('<html>Log in to the Wi-Fi</html>');
  onPhone.addThing('Hello');
  onPhone.addThing('Coffee');
  persistUserCollection(onPhone);
  await waitForServer();
  globalThis.fetch = fetch;
  await fetchCollectionsForUser();
  await waitForServer();
  startDevice(new Map());
  await fetchCollectionsForUser();
  expect(gState.myCollections.get(onPhone.getId())!.getIdArr()).toEqual(['Dog', 'Hello', 'Coffee']);
});

test('signs that were added and taken out on two devices at the same time all count', async () => {
  const getSigns = () => gState.myCollections.get(id)!.getIdArr();
  const onPhone = createCollection('Both');
  const id = onPhone.getId();
  onPhone.addThing('Hello');
  persistUserCollection(onPhone);
  await waitForServer();
  isOnline = false;
  onPhone.addThing('Coffee');
  persistUserCollection(onPhone);
  await waitForServer();
  const textsOfPhone = readStore();

  isOnline = true;
  startDevice(new Map());
  await fetchCollectionsForUser();
  const onTablet = gState.myCollections.get(id)!;
  onTablet.removeThing('Hello');
  onTablet.addThing('Friend');
  persistUserCollection(onTablet);
  await waitForServer();

  // The phone sends its change before it fetches the other one
  startDevice(textsOfPhone);
  fetchCollectionsForUser_AsyncStorage();
  await sendUnsentCollections();
  await fetchCollectionsForUser();
  expect(getSigns()).toEqual(['Coffee', 'Friend']);
  // The tablet adds another change
  onTablet.addThing('Dog');
  await persistUserCollection_Server(onTablet);
  await fetchCollectionsForUser();
  expect(getSigns()).toEqual(['Friend', 'Dog', 'Coffee']);
});

test('a server that went back to an older copy gets what it lacks, also where another device has changed that copy', async () => {
  const onPhone = createCollection('Rain');
  onPhone.addThing('Dog');
  await persistUserCollection_Server(onPhone);
  await server.copyDatabase();
  onPhone.addThing('Coffee');
  onPhone.removeThing('Dog');
  onPhone.setTitle('Sun');
  persistUserCollection(onPhone);
  await waitForServer();
  const textsOfPhone = readStore();

  server.loseDatabase();
  startDevice(new Map());
  await fetchCollectionsForUser();
  const onTablet = gState.myCollections.get(onPhone.getId())!;
  expect([onTablet.getTitle(), onTablet.getIdArr()]).toEqual(['Rain', ['Dog']]);
  onTablet.addThing('Friend');
  await persistUserCollection_Server(onTablet);

  startDevice(textsOfPhone);
  await fetchCollectionsForUser();
  await waitForServer();
  await fetchCollectionsForUser();
  expect(getIdsOfUnsentCollections()).toEqual([]);
  startDevice(new Map());
  await fetchCollectionsForUser();
  const found = gState.myCollections.get(onPhone.getId())!;
  expect([found.getTitle(), found.getIdArr()]).toEqual(['Sun', ['Friend', 'Coffee']]);
});

test('a sign can be taken out that was put in while the clock was a year ahead', async () => {
  const collection = createCollection('Clock');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 365 * 86_400_000);
  collection.addThing('Dog');
  await persistUserCollection_Server(collection);
  clock.mockRestore();
  collection.removeThing('Dog');
  await persistUserCollection_Server(collection);
  await fetchCollectionsForUser();
  expect(collection.getIdArr()).toEqual([]);
});

test('a tab does not overwrite what another one has stored', async () => {
  isOnline = false;
  const collection = createCollection('Tabs');
  await fetchCollectionsForUser();
  const stored = JSON.parse(getItem('myCollections')!);
  stored[collection.getId()].idArr.push('Dog');
  setItem('myCollections', JSON.stringify(stored));
  hearOfStoredText('myCollections', '');
  collection.addThing('Coffee');
  persistUserCollection(collection);
  expect(JSON.parse(getItem('myCollections')!)[collection.getId()].idArr).toEqual(['Dog', 'Coffee']);
  await waitForServer();
});

test('favourites of before are kept without a log-in, and one that was taken back does not return', async () => {
  const [first, second] = ['Family', 'Time'].map((title) =>
    Object.assign(createCollection(title, { devOnly: true }), { id: title }),
  );
  startDevice(new Map(), null);
  setOrRemoveAsFavourite(first!);
  startDevice(readStore(), null);
  setOrRemoveAsFavourite(second!);
  expect(gState.subscribedCollectionSlugs).toEqual(['Family', 'Time']);
  await waitForServer();
  expect(reports).toEqual([]);

  gState.authToken = ada;
  await fetchCollectionsForUser();
  isOnline = false;
  setOrRemoveAsFavourite(second!);
  await waitForServer();
  isOnline = true;
  await fetchCollectionsForUser();
  expect(gState.subscribedCollectionSlugs).toEqual(['Family']);
  await waitForServer();
  // The statistics are synced with the other device
  const { statsObject } = gState;
  startDevice(new Map());
  gState.statsObject = statsObject;
  await fetchCollectionsForUser();
  expect(gState.subscribedCollectionSlugs).toEqual(['Family']);
  // Another phone has made it a favourite, but couldn't tell the server
  statsObject!.addFavourite('Time');
  await fetchCollectionsForUser();
  expect(gState.subscribedCollectionSlugs).toEqual(['Family', 'Time']);
});

test('replies that arrive after a log-out are ignored', async () => {
  const fetched = fetchCollectionsForUser();
  startDevice(new Map(), null);
  await fetched;
  expect(getTitles()).toEqual([]);
  expect(gState.collectionsHaveBeenFetched).toBeNull();
});

test('on a full device, a collection made without a connection takes the place of what can be fetched again', async () => {
  setItem('contentData', '{}');
  const { set } = textStore;
  const full = jest.spyOn(textStore, 'set').mockImplementation((key, text) => {
    if (getItem('contentData')) throw new Error('QuotaExceededError');
    set(key, text);
  });
  isOnline = false;
  createCollection('Attic');
  await waitForServer();
  full.mockRestore();
  startDevice(readStore());
  isOnline = true;
  await fetchCollectionsForUser();
  await waitForServer();
  startDevice(new Map());
  await fetchCollectionsForUser();
  expect(getTitles()).toContain('Attic');
});

test('others see a collection once it is public, and cannot change it', async () => {
  const collection = createCollection('Shared');
  await waitForServer();
  const id = collection.getId();
  startDevice(new Map(), null);
  expect(await fetchCollection(id)).toBe(false);
  collection.setIfPublic(true);
  gState.authToken = ada;
  persistUserCollection(collection);
  await waitForServer();
  expect(await fetchCollection(id)).toBe(true);
  expect(gState.fetchedCollections.get(id)!.getIfSelfMade()).toBeUndefined();
});
