const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withDangerousMod,
  withInfoPlist,
  withPodfile,
  withStringsXml,
} = require('expo/config-plugins');
const { packagesWithoutKey } = require('./outsideServices');

/** Sets attributes of the application in Android's manifest. */
const withAttributes = (config, attributes) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    Object.assign(application.$, attributes);
    return project;
  });

/** Makes native widgets light, like the pages, even if the system is dark. The native tab bar needs Material 3. */
const withLightTheme = (config) =>
  withAndroidStyles(config, (project) => {
    const theme = project.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.Material3.Light.NoActionBar';
    return project;
  });

/**
 * Includes the progress in Android's backup, for learners who change phones without an account. Excludes everything else: the
 * log-in and the answers about permissions belong to the old phone.
 */
const withProgressInBackup = (config) => {
  const rules = `
    <include domain="file" path="userObjects_American_Sign_Language.json"/>
    <include domain="file" path="userObjects_American_Sign_Language_latest.json"/>
  `;
  const files = {
    // For Android 11 and older
    backup_rules: `<full-backup-content>${rules}</full-backup-content>`,
    data_extraction_rules: `<data-extraction-rules>
  <cloud-backup>${rules}</cloud-backup>
  <device-transfer>${rules}</device-transfer>
</data-extraction-rules>`,
  };
  const writeRules = (project) => {
    const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
    mkdirSync(folder, { recursive: true });
    for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, `${name}.xml`), `${text}\n`);
    return project;
  };
  return withAttributes(withDangerousMod(config, ['android', writeRules]), {
    'android:fullBackupContent': '@xml/backup_rules',
    'android:dataExtractionRules': '@xml/data_extraction_rules',
  });
};

/** Writes the string resources that Google's build plugin would generate. Firebase reads them when it starts. */
const withFirebaseTexts = (config, firebase) =>
  withStringsXml(config, (project) => {
    const texts = {
      google_app_id: firebase.appId,
      google_api_key: firebase.apiKey,
      gcm_defaultSenderId: firebase.messagingSenderId,
      google_storage_bucket: firebase.storageBucket,
      firebase_database_url: firebase.databaseURL,
      project_id: firebase.projectId,
    };
    const items = Object.entries(texts)
      .filter(([, _]) => _)
      .map(([name, _]) => ({ $: { name, translatable: 'false' }, _ }));
    AndroidConfig.Strings.setStringItem(items, project.modResults);
    return project;
  });

/** Stops Firebase from contacting Google at the first launch, before the user could agree. */
const withQuietMessaging = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const name = 'firebase_messaging_auto_init_enabled';
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, name, 'false');
    return project;
  });

/** Allows HTTP, which Android blocks by default, for servers in the local network. */
const withUnencryptedServer = (config) => withAttributes(config, { 'android:usesCleartextTraffic': 'true' });

/** Facebook's package crashes the app at its first call without this token. */
const withFacebookToken = (config) => {
  const check = (project) => {
    if (process.env.FACEBOOK_CLIENT_TOKEN) return project;
    throw new Error(
      'EXPO_PUBLIC_FACEBOOK_APP_ID is set, so FACEBOOK_CLIENT_TOKEN has to be set, too. ' +
        'You find it at developers.facebook.com: your app, "Settings", "Advanced", "Client token".',
    );
  };
  return withInfoPlist(withAndroidManifest(config, check), check);
};

/** Excludes unused packages that are also Expo modules: those are linked separately, without react-native.config.js. */
const withoutUnusedPods = (config) =>
  withPodfile(config, (project) => {
    const list = packagesWithoutKey.map((name) => `'${name}'`).join(', ');
    project.modResults.contents = project.modResults.contents.replace(
      /use_expo_modules!.*/,
      `use_expo_modules!(exclude: [${list}])`,
    );
    return project;
  });

/** Changes the native projects where Expo's settings have no option. */
module.exports = function withNativeProject(config) {
  const {
    EXPO_PUBLIC_FIREBASE_CONFIG: firebase,
    EXPO_PUBLIC_FACEBOOK_APP_ID: facebookAppId,
    EXPO_PUBLIC_SERVER_ROOT: serverRoot,
  } = process.env;
  let project = withProgressInBackup(withoutUnusedPods(withLightTheme(config)));
  if (firebase) project = withQuietMessaging(withFirebaseTexts(project, JSON.parse(firebase)));
  if (facebookAppId) project = withFacebookToken(project);
  if (serverRoot?.startsWith('http:')) project = withUnencryptedServer(project);
  return project;
};
