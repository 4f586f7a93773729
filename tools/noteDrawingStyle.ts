// The first half of npm run make:signs: notes how signs are drawn now. The versions of all clips follow from it.
import { writeFileSync } from 'node:fs';
import { getStyle } from '../server/signs/pictures/getStyle';
import { hashDrawingCode } from './hashDrawingCode';

const style = (await getStyle()).slice(0, 8);
writeFileSync('server/signs/drawing-style.txt', `style ${style}\ncode ${hashDrawingCode()}\n`);
