import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { createCanvas, loadImage } from '@napi-rs/canvas';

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

/** Makes the native project for Android as `npm run android` does, and gives its folder. */
async function makeProject(buildSettings: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'native-project-'));
  folders.push(folder);
  for (const source of sources) cpSync(source, join(folder, source), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...buildSettings };
  const runTool = async (tool: string, ...args: string[]) =>
    (await run(process.execPath, [resolve('node_modules', tool), ...args], { cwd: folder, env })).stdout;
  await runTool('expo/bin/cli', 'prebuild', '--platform', 'android', '--no-install');
  const links = ['react-native-config', '--platform', 'android', '--json'];
  const linked = JSON.parse(
    await runTool('expo-modules-autolinking/bin/expo-modules-autolinking.js', ...links),
  );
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

afterAll(() => {
  for (const folder of folders) rmSync(folder, { recursive: true });
});

/** Which part of the picture's width its drawing takes. */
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

test('the native project for Android', async () => {
  const project = await makeProject({
    EXPO_PUBLIC_POSTHOG_API_KEY: 'secret-key',
    EXPO_PUBLIC_HOOK_VERIFICATION_KEY: 'secret-key',
  });
  const { folder, manifest, styles, gradle, linkedPackages } = project;
  expect(gradle).toContain("applicationId 'com.pellaro.us'");
  const permissions = [...manifest.matchAll(/uses-permission android:name="android.permission.(\w+)"\/>/g)];
  expect(permissions.map(([, name]) => name)).toEqual(['INTERNET', 'VIBRATE']);
  expect(manifest).toContain('<data android:scheme="aslottel"/>');
  expect(manifest).not.toContain('usesCleartextTraffic');
  expect(styles).toContain('parent="Theme.Material3.Light.NoActionBar"');
  expect(styles).toMatch(/android:enforceNavigationBarContrast"[^>]*>false/);

  const pictures = join(folder, 'android/app/src/main/res');
  expect(await getDrawnWidth(join(pictures, 'drawable-xxxhdpi/notification_icon.png'))).toBeGreaterThan(0.85);
  expect(await getDrawnWidth(join(pictures, 'mipmap-xxxhdpi/ic_launcher_foreground.webp'))).toBeLessThan(
    0.67,
  );

  expect(linkedPackages).toContain('react-native-bottom-tabs');
  expect(linkedPackages.filter((name) => /adjust|firebase|fbsdk|sentry/.test(name))).toEqual([]);
  const files = readdirSync(join(folder, 'android'), { recursive: true, withFileTypes: true });
  const withKey = files
    .filter((file) => file.isFile())
    .filter((file) => readFileSync(join(file.parentPath, file.name)).includes('secret-key'));
  expect(withKey).toEqual([]);
}, 180_000);

test('the native project follows the build settings', async () => {
  const { manifest, texts, linkedPackages } = await makeProject({
    EXPO_PUBLIC_FACEBOOK_APP_ID: '123456789012345',
    EXPO_PUBLIC_FIREBASE_CONFIG: '{"appId":"1:1:android:1"}',
    EXPO_PUBLIC_SENTRY_DSN_ANDROID: 'https://key@example.org/1',
    EXPO_PUBLIC_SERVER_ROOT: 'http://192.168.1.2:8080',
  });
  expect(manifest).toContain('"com.facebook.sdk.AutoInitEnabled" android:value="false"');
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
}, 180_000);
