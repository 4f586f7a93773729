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

/** Of the application, in Android's manifest. */
const withAttributes = (config, attributes) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    Object.assign(application.$, attributes);
    return project;
  });

/** Native widgets are as light as the pages, also where the system is dark. The native tab bar needs Material 3. */
const withLightTheme = (config) =>
  withAndroidStyles(config, (project) => {
    const theme = project.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.Material3.Light.NoActionBar';
    return project;
  });

/**
 * Who changes phones without an account keeps what they learned: Android's backup takes the files with the progress along.
 * Nothing else is in the backup: the log-in belongs to the old phone, and so do Android's answers about permissions.
 */
const withProgressInBackup = (config) => {
  const rules = `
    <include domain="file" path="userObjects_American_Sign_Language.json"/>
    <include domain="file" path="userObjects_American_Sign_Language_latest.json"/>
  `;
  const files = {
    // Up to Android 11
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

/** The texts that Google's own build step would make of its file. Firebase starts with what it finds under these names. */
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

/** Else Google learns of the device when the app is first opened, before anybody could agree. */
const withQuietMessaging = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const name = 'firebase_messaging_auto_init_enabled';
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, name, 'false');
    return project;
  });

/** Android refuses addresses without encryption, such as that of a server in the same room, unless told otherwise. */
const withUnencryptedServer = (config) => withAttributes(config, { 'android:usesCleartextTraffic': 'true' });

/** Without it Facebook's package doesn't start, and the app ends when it first speaks to it. */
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

/** Packages that are Expo modules too are linked a second way, which knows nothing of react-native.config.js. */
const withoutUnusedPods = (config) =>
  withPodfile(config, (project) => {
    const list = packagesWithoutKey.map((name) => `'${name}'`).join(', ');
    project.modResults.contents = project.modResults.contents.replace(
      /use_expo_modules!.*/,
      `use_expo_modules!(exclude: [${list}])`,
    );
    return project;
  });

/** What Expo's own settings don't reach in the native projects. */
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
