import { execFile } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { documentFiles } from '@/platform/storage/files';
import { saveUserObjectsToAsyncStorage } from '@/state/progress/device/saveUserObjectsToAsyncStorageInABit';

const run = promisify(execFile);
const sources = [
  'app.config.ts',
  'package.json',
  'react-native.config.js',
  'client/app/assets/brand',
  'tools/outsideServices.js',
  'tools/withNativeProject.js',
];
const folders: string[] = [];

/** Copies the app into a temporary folder, to generate a native project there. */
function copyApp(buildSettings: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'native-project-'));
  folders.push(folder);
  for (const source of sources) cpSync(source, join(folder, source), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...buildSettings };
  const runTool = async (tool: string, ...args: string[]) =>
    (await run(process.execPath, [resolve('node_modules', tool), ...args], { cwd: folder, env })).stdout;
  /** Generates the native project, like `npm run android` and `npm run ios`. */
  const makeProject = (platform: 'android' | 'ios') =>
    runTool('expo/bin/cli', 'prebuild', '--platform', platform, '--no-install');
  return { folder, runTool, makeProject };
}

async function makeAndroidProject(buildSettings: Record<string, string>) {
  const { folder, runTool, makeProject } = copyApp(buildSettings);
  await makeProject('android');
  const links = ['react-native-config', '--platform', 'android', '--json'];
  const linked: { dependencies: Record<string, { platforms: { android: { sourceDir: string } } }> } =
    JSON.parse(await runTool('expo-modules-autolinking/bin/expo-modules-autolinking.js', ...links));
  const read = (file: string) => readFileSync(join(folder, 'android/app', file), 'utf8');
  return {
    folder,
    manifest: read('src/main/AndroidManifest.xml'),
    styles: read('src/main/res/values/styles.xml'),
    texts: read('src/main/res/values/strings.xml'),
    gradle: read('build.gradle'),
    linkedPackages: Object.keys(linked.dependencies),
  };
}

/** Returns references such as "@drawable/notification_icon" to resources that neither the project nor a package has. */
function getMissingResources({ folder, manifest, styles }: Awaited<ReturnType<typeof makeAndroidProject>>) {
  const named = [...`${manifest}${styles}`.matchAll(/["'>](@(\w+)\/(\w[\w.]*))/g)];
  const packages = readdirSync('node_modules').filter((name) => name.startsWith('expo-'));
  const places = [
    join(folder, 'android/app'),
    ...packages.map((name) => join('node_modules', name, 'android')),
  ]
    .map((place) => join(place, 'src/main/res'))
    .filter(existsSync);
  const files = places.flatMap((place) =>
    readdirSync(place, { recursive: true, encoding: 'utf8' }).map((file) => join(place, file)),
  );
  const values = files
    .filter((file) => /values\/.*xml$/.test(file))
    .map((file) => readFileSync(file, 'utf8'));
  const exists = (type: string, name: string) =>
    files.some((file) => file.includes(`/${type}`) && basename(file).startsWith(`${name}.`)) ||
    values.some((text) => text.includes(`<${type} name="${name}"`));
  return named.filter(([, , type, name]) => !exists(type!, name!)).map(([, reference]) => reference);
}

afterAll(() => {
  for (const folder of folders) rmSync(folder, { recursive: true });
});

/** Returns the fraction of the picture's width that is not transparent. */
async function getDrawnWidth(file: string): Promise<number> {
  const picture = await loadImage(file);
  const { width, height } = picture;
  const context = createCanvas(width, height).getContext('2d');
  context.drawImage(picture, 0, 0);
  const { data } = context.getImageData(0, 0, width, height);
  const isDrawn = (x: number) =>
    Array.from({ length: height }, (_, y) => data[(y * width + x) * 4 + 3]).some(Boolean);
  const columns = Array.from({ length: width }, (_, x) => x).filter(isDrawn);
  return (columns.at(-1)! - columns[0]! + 1) / width;
}

/** Returns the names of the files in which the app stores progress. */
function getFilesOfProgress(): string[] {
  const write = jest.spyOn(documentFiles, 'write');
  saveUserObjectsToAsyncStorage();
  const files = write.mock.calls.map(([file]) => file);
  expect(files).not.toEqual([]);
  return files;
}

test('the native project for Android', async () => {
  const project = await makeAndroidProject({
    EXPO_PUBLIC_POSTHOG_API_KEY: 'secret-key',
    EXPO_PUBLIC_HOOK_VERIFICATION_KEY: 'secret-key',
  });
  const { folder, manifest, styles, gradle, linkedPackages } = project;
  expect(gradle).toContain("applicationId 'com.pellaro.us'");
  expect(getMissingResources(project)).toEqual([]);
  const permissions = [...manifest.matchAll(/uses-permission android:name="android.permission.(\w+)"\/>/g)];
  expect(permissions.map(([, name]) => name)).toEqual(['INTERNET', 'VIBRATE']);
  expect(manifest).toContain('<data android:scheme="aslottel"/>');
  expect(manifest).not.toContain('usesCleartextTraffic');
  expect(styles).toContain('parent="Theme.Material3.Light.NoActionBar"');
  expect(styles).toMatch(/android:enforceNavigationBarContrast"[^>]*>false/);

  const resources = join(folder, 'android/app/src/main/res');
  for (const [attribute, count] of Object.entries({ fullBackupContent: 1, dataExtractionRules: 2 })) {
    const [, name] = new RegExp(`android:${attribute}="@xml/(\\w+)"`).exec(manifest)!;
    const rules = readFileSync(join(resources, `xml/${name}.xml`), 'utf8');
    for (const file of getFilesOfProgress())
      expect(rules.split(`<include domain="file" path="${file}"/>`)).toHaveLength(count + 1);
    expect(rules.match(/<include/g)).toHaveLength(new Set(getFilesOfProgress()).size * count);
  }

  expect(await getDrawnWidth(join(resources, 'drawable-xxxhdpi/notification_icon.png'))).toBeGreaterThan(
    0.85,
  );
  expect(await getDrawnWidth(join(resources, 'mipmap-xxxhdpi/ic_launcher_foreground.webp'))).toBeLessThan(
    0.67,
  );

  expect(linkedPackages).toContain('react-native-bottom-tabs');
  expect(linkedPackages.filter((name) => /adjust|firebase|fbsdk|sentry/.test(name))).toEqual([]);
  const files = readdirSync(join(folder, 'android'), { recursive: true, withFileTypes: true });
  const withKey = files
    .filter((file) => file.isFile())
    .filter((file) => readFileSync(join(file.parentPath, file.name)).includes('secret-key'));
  expect(withKey).toEqual([]);
});

test('the native project follows the build settings', async () => {
  const project = await makeAndroidProject({
    EXPO_PUBLIC_FACEBOOK_APP_ID: '123456789012345',
    FACEBOOK_CLIENT_TOKEN: 'token',
    EXPO_PUBLIC_FIREBASE_CONFIG: '{"appId":"1:1:android:1"}',
    EXPO_PUBLIC_SENTRY_DSN_ANDROID: 'https://key@example.org/1',
    EXPO_PUBLIC_SERVER_ROOT: 'http://192.168.1.2:8080',
  });
  const { manifest, texts, linkedPackages } = project;
  expect(getMissingResources(project)).toEqual([]);
  expect(manifest).toContain('"com.facebook.sdk.AutoInitEnabled" android:value="false"');
  expect(manifest).toContain('"firebase_messaging_auto_init_enabled" android:value="false"');
  expect(manifest).toContain('android:usesCleartextTraffic="true"');
  expect(texts).toContain('<string name="google_app_id" translatable="false">1:1:android:1</string>');
  expect(linkedPackages).toEqual(
    expect.arrayContaining([
      '@react-native-firebase/analytics',
      '@react-native-firebase/app',
      '@sentry/react-native',
      'react-native-fbsdk-next',
    ]),
  );
  expect(linkedPackages).not.toContain('react-native-adjust');
});

test('the native project for iOS', async () => {
  const { folder, makeProject } = copyApp({});
  await makeProject('ios');
  const read = (file: string) => readFileSync(join(folder, 'ios', file), 'utf8');
  const [, left] = /use_expo_modules!\(exclude: \[(.*)\]\)/.exec(read('Podfile'))!;
  expect(left).toContain("'react-native-fbsdk-next'");
  const facts = read('ASLOttel/Info.plist');
  expect(facts).toContain('<string>aslottel</string>');
  expect(facts).not.toMatch(/Landscape|UsageDescription/);
});

test('a Facebook id without its token is refused', async () => {
  const { runTool } = copyApp({ EXPO_PUBLIC_FACEBOOK_APP_ID: '123456789012345' });
  const plan = runTool('expo/bin/cli', 'config', '--type', 'introspect');
  await expect(plan).rejects.toThrow('FACEBOOK_CLIENT_TOKEN has to be set');
});

test('on Android, which ignores case and extensions, each picture and video has a unique name', () => {
  const files = readdirSync('client/app', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(png|jpg|webp|gif|mp4)$/.test(file))
    .map((file) => [getAndroidName(file), file] as const);
  const fileByName = new Map(files);
  expect(files.filter(([name, file]) => fileByName.get(name) !== file)).toEqual([]);
  expect(files.length).toBeGreaterThan(100);
});

/** Returns the resource name that the bundler gives a file on Android. Duplicate names would break the build. */
function getAndroidName(file: string): string {
  const kind = file.endsWith('.mp4') ? 'raw' : 'drawable';
  const name = file.replace(/\.\w+$/, '').toLowerCase();
  return `${kind} ${name.replaceAll('/', '_').replace(/\W/g, '')}`;
}
