import type { Deed } from './app';
import { Device, type Fault } from './Device';
import { startGameServer } from './startGameServer';
import { createRandom, World } from './World';

const STEPS = 60;
const SIGNS = ['Hello', 'Thank you', 'Friend', 'Coffee'];
const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;

interface Player {
  device: Device;
  /** Whose progress the device records: an account, or nobody yet. */
  account: string | null;
  token: string;
  /** Done without an account. Whoever logs in next takes it over. */
  deedsOfNobody: Set<Deed>;
}

/**
 * Several devices of one learner, and sometimes of somebody else, do what chance tells them, with a server that is often
 * out of reach. In the end everybody must have everything they did, and nothing that others did. Gives what went wrong.
 */
export async function playGame(seed: number): Promise<string[]> {
  const random = createRandom(seed);
  const pick = <Item>(items: readonly Item[]): Item => items[Math.floor(random() * items.length)]!;
  const world = new World();
  const server = await startGameServer();
  const accounts = ['ada@example.org', 'bob@example.org'];
  const deeds = new Map<string, Set<Deed>>(accounts.map((account) => [account, new Set()]));
  const story: string[] = [];
  const tell = (device: string, text: string) =>
    story.push(`${new Date(world.getTime()).toISOString().slice(5, 23)} ${device} ${text}`);
  const faults: Fault[] = [
    'none',
    'none',
    'none',
    'late',
    'request lost',
    'reply lost',
    'empty',
    'wrong',
    'error',
  ];
  const players = ['phone', 'tablet', 'browser'].map((name): Player => {
    const device = new Device(name, name === 'browser', world, server.root, random, (args) =>
      tell(name, `reports ${args.map(String).join(' ').slice(0, 200)}`),
    );
    device.chooseFault = () => pick(faults);
    return { device, account: null, token: '', deedsOfNobody: new Set() };
  });

  const record = (player: Player, done: Deed[]) => {
    const { account, deedsOfNobody } = player;
    const target = account ? deeds.get(account)! : deedsOfNobody;
    for (const deed of done) target.add(deed);
    tell(player.device.name, done.join(', '));
  };

  const recordVisits = (player: Player) => {
    const { account, deedsOfNobody, device } = player;
    const visits = device.app!.getDeeds().filter((deed) => deed.startsWith('visited'));
    for (const visit of visits) (account ? deeds.get(account)! : deedsOfNobody).add(visit);
  };

  const logIn = async (player: Player, account: string) => {
    player.token = await server.logIn(account);
    tell(player.device.name, `logs in as ${account}`);
    player.account = account;
    record(player, [...player.deedsOfNobody]);
    player.deedsOfNobody.clear();
    player.device.app!.logIn(account, player.token);
  };

  const steps: Record<string, (player: Player) => unknown> = {
    answer(player) {
      const app = player.device.app!;
      const lessonId = pick(app.getLessonIds()!);
      const count = 1 + Math.floor(random() * 3);
      for (let i = 0; i < count; i++) record(player, app.answer(lessonId, pick(SIGNS), random() < 0.7));
    },
    finishLesson(player) {
      record(player, player.device.app!.finishLesson(pick(player.device.app!.getLessonIds()!)));
    },
    practise: (player) => record(player, player.device.app!.practise()),
    leaveAndComeBack({ device }) {
      device.app!.leave();
      device.app!.comeBack();
    },
    killApp: ({ device }) => device.killApp(),
    loseConnection: ({ device }) => {
      device.isOnline = false;
    },
    findConnection: ({ device }) => {
      device.isOnline = true;
    },
    sleep: () => world.pass(DAY_MS * random()),
    async logInOrOut(player) {
      const { device } = player;
      if (!player.account) return logIn(player, random() < 0.8 ? accounts[0]! : accounts[1]!);
      device.app!.logOut();
      player.account = null;
    },
    /** The app notices it at its next start and logs out by itself. */
    expireLogIn: ({ token }) => server.revoke(token),
    /** One of the two copies of the progress, or what else the device remembers, as after a crash of the phone. */
    breakStoredText({ device }) {
      device.killApp();
      const { texts, files } = device;
      const key = 'userObjects_American_Sign_Language';
      const breakText = (place: Map<string, string>, name: string) =>
        place.has(name) && place.set(name, place.get(name)!.slice(0, -20));
      const broken = pick(['memory', 'file', 'store']);
      // Else nothing at all would tell whose log-in the device holds
      const knowsUser = texts.has('userInfoObjectStr') || !texts.has('authToken');
      if (broken === 'memory' && knowsUser) breakText(texts, 'stateVarsAsyncStorage');
      if (broken === 'file') breakText(files, `${key}.json`);
      if (broken === 'store' && files.has(`${key}.json`)) breakText(texts, key);
    },
  };

  const getIfReady = ({ device, account }: Player) =>
    Boolean(device.app?.getLessonIds()) && device.app!.isLoggedIn() === Boolean(account);

  /** An app whose log-in has expired. */
  const noticeLogOut = (player: Player) => {
    if (player.device.app?.getLessonIds() && !player.device.app.isLoggedIn()) player.account = null;
  };

  try {
    for (let step = 0; step < STEPS; step++) {
      const player = pick(players);
      const name = pick(Object.keys(steps));
      if (!player.device.app) {
        tell(player.device.name, 'starts');
        player.device.startApp();
      } else if (getIfReady(player)) {
        tell(player.device.name, name);
        await steps[name]!(player);
      }
      await world.pass(random() < 0.5 ? 700 * random() : MINUTE_MS * random());
      players.forEach(noticeLogOut);
      players.filter(getIfReady).forEach(recordVisits);
    }
    return await checkEverybody();
  } catch (error) {
    return [`Seed ${seed} failed: ${(error as Error).stack}`, ...story];
  } finally {
    for (const { device } of players) device.killApp();
    await server.close();
  }

  /** In the end everything works again, and each learner logs in everywhere. */
  async function checkEverybody(): Promise<string[]> {
    const problems: string[] = [];
    for (const { device } of players) {
      device.isOnline = true;
      device.chooseFault = () => 'none';
      device.killApp();
      device.startApp();
    }
    await world.pass(5 * MINUTE_MS);
    players.forEach(noticeLogOut);
    // At midnight devices would know a new day before they can tell each other
    await world.pass(DAY_MS * 1.5 - (world.getTime() % DAY_MS));
    for (const account of accounts) {
      for (const player of players) {
        if (player.account === account) continue;
        if (player.account) {
          player.device.app!.logOut();
          player.account = null;
          await world.pass(MINUTE_MS);
        }
        await logIn(player, account);
        await world.pass(MINUTE_MS);
      }
      for (let round = 0; round < 3; round++) {
        for (const { device } of players) {
          device.app!.comeBack();
          await world.pass(MINUTE_MS);
        }
      }
      problems.push(...checkAccount(account));
    }
    return problems.length > 0 ? [`Seed ${seed}`, ...problems, ...story] : [];
  }

  function checkAccount(account: string): string[] {
    const expected = deeds.get(account)!;
    return players.flatMap((player) => {
      const { device } = player;
      const app = device.app!;
      const known = new Set(app.getDeeds());
      const lost = [...expected].filter((deed) => !known.has(deed));
      const foreign = [...known].filter((deed) => !expected.has(deed) && !deed.startsWith('visited'));
      const getFacts = ({ device: { app } }: Player) => [...app!.getDeeds(), ...app!.getCounts()];
      const factsOfFirst = getFacts(players[0]!);
      const facts = getFacts(player);
      const ownFacts = facts.filter((fact) => !factsOfFirst.includes(fact));
      const missingFacts = factsOfFirst.filter((fact) => !facts.includes(fact));
      return [
        ...lost.map((deed) => `${account}, ${device.name}: lost "${deed}"`),
        ...foreign.map((deed) => `${account}, ${device.name}: got "${deed}" from somebody else`),
        ...ownFacts.map((fact) => `${account}, ${device.name}: alone says "${fact}"`),
        ...missingFacts.map((fact) => `${account}, ${device.name}: does not say "${fact}"`),
        ...(app.getUnsentIds().length > 0
          ? [`${account}, ${device.name}: never sent ${app.getUnsentIds()}`]
          : []),
      ];
    });
  }
}
