import type { App, Deed } from './app';
import type { Device } from './Device';

const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;
const YEAR_MS = 365 * DAY_MS;
const SIGNS = ['Hello', 'Thank you', 'Nice', 'Name'];
const PROGRESS_KEY = 'userObjects_American_Sign_Language';

export interface Game {
  /** Whether requests always arrive. */
  isQuiet: boolean;
  random: () => number;
  pick: <Item>(items: readonly Item[]) => Item;
  pass: (ms: number) => Promise<void>;
  logIn: (email: string) => Promise<string>;
  revoke: (token: string) => Promise<unknown>;
  tell: (device: Device, text: string) => void;
  /** The devices that have fetched all histories lately. */
  fetchingAll: Set<string>;
  /** What was done with each account. */
  deeds: Map<string, Set<Deed>>;
  /** Only the server knew of them when it lost its database. */
  deedsPerhapsLost: Map<string, Set<Deed>>;
}

/** Somebody who does what chance tells them, on one device. */
export class Player {
  /** Whose progress the device records: an account, or nobody yet. */
  account: string | null = null;
  /** Whose log-in has expired here. What they did is still on the device, and goes when somebody else logs in. */
  formerAccount: string | null = null;
  private token = '';
  private deedsOnDevice: Deed[] = [];
  /** Done without an account. Whoever logs in next takes it over. */
  private deedsOfNobody = new Set<Deed>();
  private appLoggingOut: App | null = null;
  /** As it was left by what broke it. */
  private brokenCopy: string | undefined;
  /** In a browser, the tab in use. */
  device: Device;

  constructor(
    private readonly game: Game,
    readonly tabs: Device[],
  ) {
    this.device = tabs[0]!;
  }

  get app() {
    return this.device.app!;
  }

  isReady(): boolean {
    if (this.device.app === this.appLoggingOut) return false;
    return Boolean(this.device.app?.getLessonIds()) && this.app.isLoggedIn() === Boolean(this.account);
  }

  private record(deeds: Deed[]): void {
    const target = this.account ? this.game.deeds.get(this.account)! : this.deedsOfNobody;
    for (const deed of deeds) target.add(deed);
  }

  private do(deeds: Deed[]): void {
    this.game.tell(this.device, deeds.join(', '));
    this.record(deeds);
  }

  /** Apps count visits by themselves, and log out when a log-in has expired. */
  noticeWhatTheAppDid(): void {
    if (!this.device.app?.getLessonIds()) return;
    if (!this.app.isLoggedIn()) {
      if (this.account && this.device.texts.has('addressOfLearner')) this.formerAccount = this.account;
      this.account = null;
      this.appLoggingOut = null;
    }
    if (!this.isReady()) return;
    this.deedsOnDevice = this.app.getDeeds();
    this.record(this.app.getDeeds().filter((deed) => deed.startsWith('visited')));
  }

  /** What nobody but this device needs to remember, as when somebody last looked. */
  getDeedsOnDevice(account: string): Deed[] {
    const isLoggingOut = this.device.app && this.device.app === this.appLoggingOut;
    return this.account === account && !isLoggingOut ? this.deedsOnDevice : [];
  }

  async logIn(account: string): Promise<void> {
    this.token = await this.game.logIn(account);
    this.account = account;
    this.formerAccount = null;
    this.appLoggingOut = null;
    this.do([...this.deedsOfNobody]);
    this.deedsOfNobody.clear();
    this.app.logIn(account, this.token);
  }

  logOut(): void {
    this.app.logOut();
    this.appLoggingOut = this.app;
  }

  /** That removes what the server is thought to have, so a server that has lost it must be heard. */
  private async logOutByChoice(): Promise<void> {
    this.game.isQuiet = this.device.isOnline = true;
    this.logOut();
    await this.game.pass(MINUTE_MS);
    this.game.isQuiet = false;
  }

  private pickLesson(): string {
    return this.game.pick(this.app.getLessonIds()!);
  }

  private readonly steps: Record<string, () => unknown> = {
    answer: () => {
      const { pick, random } = this.game;
      const lessonId = this.pickLesson();
      for (const sign of SIGNS.slice(pick([0, 1, 2, 3])))
        this.do(this.app.answer(lessonId, sign, random() < 0.7));
    },
    'finish a lesson': () => this.do(this.app.finishLesson(this.pickLesson())),
    practise: () => this.do(this.app.practise()),
    collect: () => {
      const { pick, random } = this.game;
      this.do(this.app.collect(pick(SIGNS), pick));
      if (random() < 0.3) this.do(this.app.makeFavourite(pick(['Family', 'Time'])));
    },
    'leave and come back': () => {
      this.app.leave();
      this.device = this.game.pick(this.tabs);
      this.device.app?.comeBack();
    },
    'end the app': () => this.device.killApp(),
    'lose the connection': () => this.setDevice({ isOnline: false }),
    'find a connection': () => this.setDevice({ isOnline: true }),
    'set the clock': () => this.setDevice({ clockErrorMs: this.game.pick([0, 0, -YEAR_MS, YEAR_MS]) }),
    sleep: () => this.game.pass(this.game.pick([DAY_MS, DAY_MS, YEAR_MS]) * this.game.random()),
    'log in or out': () => {
      if (this.account) return this.logOutByChoice();
      const [first, second] = [...this.game.deeds.keys()];
      return this.logIn(this.formerAccount ?? (this.game.random() < 0.8 ? first! : second!));
    },
    'let the log-in expire': () => this.game.revoke(this.token),
    'get a course without some of it, or with all': () =>
      this.setDevice({ missingContent: this.game.pick([[], ['Name', 'NORMAL_You_and_me']]) }),
    'end the app while it stores an answer': () => {
      const { pick, deeds, deedsPerhapsLost } = this.game;
      const lessonId = this.pickLesson();
      return this.endAppDuring(() => {
        const unfinished = this.app.answer(lessonId, pick(SIGNS), true);
        for (const account of this.account ? [this.account] : deeds.keys())
          for (const deed of unfinished) deedsPerhapsLost.get(account)!.add(deed);
      });
    },
    'end the app while it saves everything': () => this.endAppDuring(() => this.app.leave()),
    'learn while storing fails now and then, or from the third text on': async () => {
      let textsLeft = this.game.pick([2, Number.POSITIVE_INFINITY]);
      this.setDevice({ failsToStore: () => textsLeft-- <= 0 || this.game.random() < 0.3 });
      this.steps.answer!();
      await this.game.pass(MINUTE_MS * this.game.random());
      if (this.isReady()) this.steps.answer!();
      this.setDevice({ failsToStore: () => false });
      await this.game.pass(MINUTE_MS);
    },
    'start with an expired log-in while storing fails mostly': async () => {
      // What was learned is stored by then
      await this.game.pass(MINUTE_MS);
      await this.game.revoke(this.token);
      this.setDevice({ failsToStore: () => this.game.random() < 0.7 });
      this.device.killApp();
      this.device.startApp();
      await this.game.pass(MINUTE_MS);
      this.setDevice({ failsToStore: () => false });
      await this.game.pass(MINUTE_MS);
    },
    'break a stored text': () => this.breakStoredText(),
  };

  /** Between any two texts that it stores or removes, or not at all when they are fewer. */
  private async endAppDuring(step: () => void): Promise<void> {
    const { device, game } = this;
    device.textsUntilEnd = game.pick([1, 2, 3, 5, 8, 13]);
    step();
    await game.pass(MINUTE_MS * game.random());
    device.textsUntilEnd = Number.POSITIVE_INFINITY;
  }

  private setDevice(facts: Partial<Device>): void {
    for (const tab of this.tabs) Object.assign(tab, facts);
  }

  async doSomething(): Promise<void> {
    const name = this.game.pick(Object.keys(this.steps));
    if (!this.device.app) {
      this.game.tell(this.device, 'start the app');
      this.device.startApp();
    } else if (this.isReady()) {
      this.game.tell(this.device, name);
      await this.steps[name]!();
    } else if (this.game.random() < 0.1) {
      this.game.tell(this.device, 'end the app while it starts or logs out');
      this.device.killApp();
    }
  }

  /** One of the two texts or its copy, or what else the device remembers. */
  private async breakStoredText(): Promise<void> {
    const { texts, files } = this.device;
    // The second copy is written by then
    await this.game.pass(5000);
    for (const tab of this.tabs) tab.killApp();
    const breakText = (place: Map<string, string>, name: string) =>
      place.has(name) && place.set(name, place.get(name)!.slice(0, -20));
    const broken = this.game.pick(['memory', 'file', 'store']);
    // Else nothing at all would tell whose log-in the device holds
    const knowsUser = texts.has('userInfoObjectStr') || !texts.has('authToken');
    if (broken === 'memory' && knowsUser) breakText(texts, 'stateVarsAsyncStorage');
    const name = this.game.pick([PROGRESS_KEY, `${PROGRESS_KEY}_latest`]);
    if (broken === 'file') {
      breakText(files, `${name}.json`);
      this.brokenCopy = files.get(`${name}.json`);
    }
    // Without a sound copy it is lost. A browser has none, but writes either all of a text or nothing
    const copy = files.get(`${name}.json`);
    if (broken === 'store' && copy && copy !== this.brokenCopy) breakText(texts, name);
  }
}
