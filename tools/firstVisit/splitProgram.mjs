import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { firstLateNumber } from './numberModules.js';

const scripts = '/_expo/static/js/web/';

/** Makes two files of the program: what the first sign needs, and the rest. */
export function splitProgram(folder) {
  const names = readdirSync(join(folder, scripts)).filter((name) => /^(__common|index)-.*\.js$/.test(name));
  // Each module begins on a line of its own
  const parts = names.flatMap((name) =>
    readFileSync(join(folder, scripts, name), 'utf8').split(/\n(?=__d\(|__r\(|\/\/# )/),
  );
  const program = parts.filter((part) => /^__[dr]\(/.test(part));
  const rest = save('rest', `globalThis.programIsWhole = true;\n${program.filter(getIfLate).join('\n')}`);
  const bringRest = `globalThis.programIsWhole || (${bringRestWhenNeeded})(${JSON.stringify(rest)});`;
  const first = save('first', [bringRest, ...program.filter((part) => !getIfLate(part))].join('\n'));

  function save(name, text) {
    const hash = createHash('sha256').update(text).digest('hex').slice(0, 32);
    const address = `${scripts}${name}-${hash}.js`;
    writeFileSync(join(folder, address), text);
    return address;
  }

  const page = join(folder, 'index.html');
  const [before, after] = readFileSync(page, 'utf8').split(
    new RegExp(`(?:<script src="${scripts}(?:__common|index)-[^>]*></script>)+`),
  );
  const tags = `<script>(${bringRestFirst})(${JSON.stringify(rest)})</script><script src="${first}" defer></script>`;
  writeFileSync(page, before + tags + after);
  for (const name of names) rmSync(join(folder, scripts, name));
}

/** A module ends with its number and those of the modules that it uses. */
function getIfLate(part) {
  const [, number] = part.match(/^.*\},(\d+),[[{]/s) ?? [];
  return Number(number) >= firstLateNumber;
}

/** Runs in the page. Whoever has been here, or follows a link, gets the program as a whole. */
function bringRestFirst(address) {
  try {
    if (localStorage.length === 0 && location.pathname === '/') return;
  } catch {}
  document.write(`<script src="${address}" defer></${'script'}>`);
}

/** Runs in the page, before the first part. The rest comes when the first sign plays; whoever needs it before waits for it. */
function bringRestWhenNeeded(address) {
  const bring = () => document.head.append(Object.assign(document.createElement('script'), { src: address }));
  document.addEventListener('playing', bring, { capture: true, once: true });
  // The bundler's own way to bring a module that it doesn't know yet
  __registerSegment(0, () => {
    const request = new XMLHttpRequest();
    request.open('GET', address, false);
    request.send();
    // biome-ignore lint/security/noGlobalEval: it is a script of the program
    globalThis.eval(request.responseText);
  });
}
