import type { Deed } from './app';
import { Device, type Fault } from './Device';
import { type Game, Player } from './Player';
import { type GameServer, startGameServer } from './startGameServer';
import { createRandom, World } from './World';

const STEPS = 60;
const ACCOUNTS = ['ada@example.org', 'bob@example.org'];
const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;
const FAULTS: Fault[] = ['late', 'request lost', 'reply lost', 'empty', 'wrong', 'error'];

/**
 * Several devices of one learner, and sometimes of somebody else, do what chance tells them, with a server that is often
 * out of reach. In the end everybody must have everything they did, and nothing that others did. Gives what went wrong,
 * followed by the story.
 */
export async function playGame(seed: number): Promise<string[]> {
  const world = new World();
  const server = await startGameServer();
  const clockOfServer = jest.spyOn(Date, 'now').mockImplementation(world.getTime);
  const story: string[] = [];
  const { game, players } = prepare(createRandom(seed), world, server, story);
  try {
    const [stepOfCopy, stepOfLoss] = [1, 2].map((part) => Math.floor(part * game.random() * STEPS));
    for (let step = 0; step < STEPS; step++) {
      if (step === stepOfCopy) await world.request(server.copyDatabase);
      if (step === stepOfLoss) {
        await letAllLogIn(game, players, world);
        story.push('The server loses its database');
        forgetWhatOnlyTheServerKnew(game, players);
        await world.request(async () => server.loseDatabase());
      }
      await game.pick(players).doSomething();
      await world.pass(game.pick([700, MINUTE_MS]) * game.random());
      for (const player of players) player.noticeWhatTheAppDid();
    }
    const problems = await getProblems(game, players, world);
    return problems.length > 0 ? [`Seed ${seed}`, ...problems, ...story] : [];
  } catch (error) {
    return [`Seed ${seed} failed: ${(error as Error).stack}`, ...story];
  } finally {
    clockOfServer.mockRestore();
    for (const device of players.flatMap(({ tabs }) => tabs)) device.killApp();
    await server.close();
  }
}

function prepare(random: () => number, world: World, server: GameServer, story: string[]) {
  const game: Game = {
    isQuiet: false,
    random,
    pick: (items) => items[Math.floor(random() * items.length)]!,
    pass: (ms) => world.pass(ms),
    logIn: server.logIn,
    revoke: server.revoke,
    tell: ({ name }, text) =>
      story.push(`${new Date(world.getTime()).toISOString().slice(5, 23)} ${name}: ${text}`),
    fetchingAll: new Set(),
    deeds: new Map(ACCOUNTS.map((account) => [account, new Set()])),
    deedsPerhapsLost: new Map(ACCOUNTS.map((account) => [account, new Set()])),
  };
  const makeDevice = (name: string) => {
    const isBrowser = name.includes('tab of');
    const device: Device = new Device(name, isBrowser, world, server.root, random, (args) =>
      game.tell(device, `reports ${args.map(String).join(' ').slice(0, 200)}`),
    );
    device.chooseFault = (url) => {
      if (url.endsWith('getUserObjects')) game.fetchingAll.add(name);
      return game.isQuiet || random() < 0.3 ? 'none' : game.pick(FAULTS);
    };
    return device;
  };
  const tabs = ['first tab of browser', 'second tab of browser'].map(makeDevice);
  tabs[1]!.shareStoreWith(tabs[0]!);
  const players = [[makeDevice('phone')], [makeDevice('tablet')], tabs].map(
    (devices) => new Player(game, devices),
  );
  return { game, players };
}

/** Else they would seldom have handed over what they did, and trust the server with it. */
async function letAllLogIn(game: Game, players: Player[], world: World): Promise<void> {
  await letEverythingWork(game, players, world);
  for (const player of players) await changeAccount(player, ACCOUNTS[0]!, world);
  for (const player of players) player.noticeWhatTheAppDid();
  game.isQuiet = false;
}

async function letEverythingWork(game: Game, players: Player[], world: World): Promise<void> {
  game.isQuiet = true;
  for (const device of players.flatMap(({ tabs }) => tabs)) {
    Object.assign(device, { isOnline: true, clockErrorMs: 0, missingContent: [] });
    device.killApp();
    device.startApp();
  }
  await world.pass(5 * MINUTE_MS);
  for (const player of players) player.noticeWhatTheAppDid();
}

function forgetWhatOnlyTheServerKnew(game: Game, players: Player[]): void {
  for (const [account, deeds] of game.deeds) {
    const left = new Set(players.flatMap((player) => player.getDeedsOnDevice(account)));
    for (const deed of [...deeds].filter((deed) => !left.has(deed))) {
      deeds.delete(deed);
      game.deedsPerhapsLost.get(account)!.add(deed);
    }
  }
}

/** In the end everything works again, and each learner logs in everywhere. */
async function getProblems(game: Game, players: Player[], world: World): Promise<string[]> {
  await letEverythingWork(game, players, world);
  // At midnight devices would know a new day before they can tell each other
  await world.pass(DAY_MS * 1.5 - (world.getTime() % DAY_MS));

  const problems: string[] = [];
  for (const account of ACCOUNTS) {
    for (const player of players) await changeAccount(player, account, world);
    const devices = players.flatMap(({ tabs }) => tabs);
    for (let round = 0; round < 4; round++) {
      game.fetchingAll.clear();
      for (const { app } of devices) {
        app!.comeBack();
        await world.pass(MINUTE_MS);
      }
    }
    for (const name of game.fetchingAll) problems.push(`${account}, ${name} fetches everything without end`);
    for (const player of players) player.noticeWhatTheAppDid();
    const found = devices.flatMap((device) =>
      getProblemsOf(device, devices[0]!, game.deeds.get(account)!, game.deedsPerhapsLost.get(account)!),
    );
    problems.push(...found.map((problem) => `${account}, ${problem}`));
  }
  return problems;
}

async function changeAccount(player: Player, account: string, world: World): Promise<void> {
  if (player.account === account) return;
  if (player.formerAccount && player.formerAccount !== account)
    await changeAccount(player, player.formerAccount, world);
  // Also one whose log-out was cut short
  if (player.app.isLoggedIn()) {
    player.logOut();
    await world.pass(MINUTE_MS);
  }
  await player.logIn(account);
  await world.pass(MINUTE_MS);
}

function getProblemsOf(
  { app, name }: Device,
  other: Device,
  expected: Set<Deed>,
  perhapsLost: Set<Deed>,
): string[] {
  const all = [expected, perhapsLost, app!.getDeeds(), other.app!.getDeeds()].map((deeds) => [...deeds]);
  const finishedLessons = new Set(all.flat().map((deed) => deed.match(/^finished (\S+)/)?.[1]));
  // Apps forget the answers of a finished lesson when they start the next time
  const [wanted, allowed, known, knownByOther] = all.map((deeds) =>
    deeds.filter((deed) => !finishedLessons.has(deed.match(/^answered (\S+)/)?.[1] ?? 'none')),
  ) as [Deed[], Deed[], Deed[], Deed[]];
  const facts = [...known, ...app!.getCounts()];
  const factsOfOther = [...knownByOther, ...other.app!.getCounts()];
  const without = (list: string[], others: string[]) => {
    const known = new Set(others);
    return list.filter((item) => !known.has(item));
  };
  return [
    ...without(wanted, known).map((deed) => `lost: ${deed}`),
    ...without(known, [...wanted, ...allowed])
      .filter((deed) => !allowed.some((lost) => getIfEndOfPractice(deed, lost)))
      .map((deed) => `got from somebody else: ${deed}`),
    ...without(facts, factsOfOther).map((fact) => `says, other than ${other.name}: ${fact}`),
    ...without(factsOfOther, facts).map((fact) => `does not say, other than ${other.name}: ${fact}`),
    ...app!.getUnsentIds().map((id) => `never sent: ${id}`),
    ...(app!.isWaitingForProgress() ? ['keeps lessons closed'] : []),
  ].map((problem) => `${name} ${problem}`);
}

/** Of a practice that only the server's day-by-day backup still knows, its end is left, not its start. */
function getIfEndOfPractice(deed: Deed, practice: Deed): boolean {
  const [end, start] = [deed, practice].map((text) => Number(text.match(/^practised (\d+)/)?.[1]));
  return end! > start! && end! <= start! + MINUTE_MS;
}
