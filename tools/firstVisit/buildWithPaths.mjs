// node tools/firstVisit/buildWithPaths.mjs FOLDER: the web app, with the path of each module in place of its number.
import { bundle } from '../buildWeb.mjs';

await bundle('web', process.argv[2], { EXPO_USE_METRO_REQUIRE: '1' });
