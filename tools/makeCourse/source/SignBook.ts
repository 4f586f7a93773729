import type { GlossToken, LuId } from '@/state/content/data/contentRecords';
import { getPlainSign } from '@/state/content/glossRules';
import type { Speaker } from '../ClipNames';
import { type Line, splitAt } from './readCourseFile';
import { findDrawn } from './readPeople';

export type SignKind = 'letter' | 'number' | 'spelled' | 'word' | 'sentence';

/** A sign, phrase or sentence of the course, as its author wrote it. */
export interface Sign {
  /** The English text. Includes a note in parentheses if two signs share a text. */
  id: LuId;
  /** The translations. The first is shown, the others are right too. */
  texts: string[];
  gloss: string;
  kind: SignKind;
  place: string;
  /** Glosses of the variants. */
  variants?: GlossToken[];
}

export type Complain = (place: string, message: string) => void;

/** All signs and sentences of the course, by the English text that refers to them. */
export class SignBook {
  /** The current ids of entries, by their former texts. */
  readonly formerIds = new Map<LuId, LuId>();
  /** Signers of sentences that must be signed by a man or a woman. */
  readonly signers = new Map<LuId, Speaker>();
  /** Whole stories as one clip. Not used for anything else. */
  readonly stories: Sign[] = [];
  private signs = new Map<LuId, Sign>();
  private signsByGloss = new Map<string, Sign>();
  private named: { id: LuId; place: string }[] = [];

  constructor(readonly complain: Complain) {}

  /** Reads an entry and the lines below it: "Variant: …", "Formerly: …" and "Signer: …". */
  readEntry(line: Line, text = line.read()): LuId {
    const id = this.read(text, line.place);
    for (const below of line.lines) {
      const [keyword, value] = splitAt(below.text, ': ');
      if (!value) continue;
      if (keyword === 'Formerly') this.formerIds.set(value, id);
      else if (keyword === 'Variant') this.addVariant(id, value, below.place);
      else if (keyword === 'Signer') {
        const signer = findDrawn(value, below.place, this.complain);
        if (signer) this.signers.set(id, signer);
      } else continue;
      below.read();
    }
    return id;
  }

  /** Reads "Thank you / Thanks = THANK-YOU", or the English text alone, and returns the id. */
  read(text: string, place: string): LuId {
    const [english, gloss] = splitAt(text, ' = ');
    const texts = english.split(' / ').map((meaning) => meaning.trim());
    const id = texts[0]!;
    if (gloss) this.add({ id, texts: texts.map(removeNote), gloss, kind: getKind(gloss), place });
    else if (getKind(id) !== 'word' && !id.includes(' ')) this.addPlain(id, place);
    else this.named.push({ id, place });
    return id;
  }

  get(id: LuId): Sign | undefined {
    return this.signs.get(id);
  }

  getByGloss(gloss: GlossToken): Sign | undefined {
    return this.signsByGloss.get(gloss);
  }

  getAll(): Sign[] {
    return [...this.signs.values()];
  }

  /** Joins sentences into one story. Each ends with a full stop, where the signer pauses. */
  tellStory(id: LuId, luIds: LuId[], place: string): Sign {
    const parts = luIds
      .flatMap((luId) => this.signs.get(luId) ?? [])
      .filter(({ kind }) => kind === 'sentence');
    const english = parts.map(({ texts }) => texts[0]).join(' ');
    const gloss = parts.map((part) => `${part.gloss}.`).join(' ');
    const story: Sign = { id, texts: [english], gloss, kind: 'sentence', place };
    this.stories.push(story);
    return story;
  }

  /** Returns the sign for each word of the sentence's gloss. */
  getParts(sign: Sign): Map<GlossToken, Sign> {
    const parts = new Map<GlossToken, Sign>();
    if (sign.kind !== 'sentence') return parts;
    for (const token of sign.gloss.split(' ')) {
      const gloss = getPlainSign(token);
      if (getKind(gloss) !== 'word') this.addPlain(gloss, sign.place);
      const part = this.signsByGloss.get(gloss);
      if (part) parts.set(token, part);
      else this.complainOfSign(gloss, sign.place);
    }
    return parts;
  }

  /** Complains about unknown names. Call this after reading everything. */
  checkNames(): void {
    const named = new Set(this.named.map(({ id }) => id));
    for (const { id, place } of this.named) {
      if (this.signs.has(id)) continue;
      const misspelled = this.getAll().find((sign) => !named.has(sign.id) && getIfNearlySame(sign.id, id));
      if (misspelled) this.complainOfSpelling(misspelled, misspelled.id, id);
      else
        this.complain(
          place,
          `No entry is called "${id}". Is it misspelled? A new one has its signs behind " = ".`,
        );
    }
  }

  /** Complains about a sign without an entry, or about an entry that is probably a misspelling of it. */
  private complainOfSign(gloss: GlossToken, place: string): void {
    const near = this.getAll().filter((sign) => sign.kind === 'word' && getIfNearlySame(sign.gloss, gloss));
    const sentences = this.getAll().filter(({ kind }) => kind === 'sentence');
    const used = new Set(sentences.flatMap((sentence) => sentence.gloss.split(' ').map(getPlainSign)));
    const misspelled = near.find((sign) => !used.has(sign.gloss));
    if (misspelled) this.complainOfSpelling(misspelled, misspelled.gloss, gloss);
    else this.complain(place, describeMissingSign(gloss, near.map((sign) => sign.gloss).join(' or ')));
  }

  private complainOfSpelling({ place }: Sign, here: string, elsewhere: string): void {
    this.complain(place, `"${here}" is called "${elsewhere}" elsewhere. Correct the one that is misspelled.`);
  }

  /** Adds a letter, number or fingerspelled word. Its gloss is the text itself. */
  private addPlain(id: string, place: string): void {
    if (!this.signs.has(id)) this.add({ id, texts: [id], gloss: id, kind: getKind(id), place });
  }

  private add(sign: Sign): void {
    const { id, gloss, place } = sign;
    const earlier = this.signs.get(id);
    const twin = this.signsByGloss.get(gloss);
    if (earlier && earlier.gloss !== gloss) {
      this.complain(place, `"${id}" has another gloss at ${earlier.place}: ${earlier.gloss}.`);
    } else if (twin && !earlier) {
      const advice = `Write one entry with both texts, "${twin.id} / ${id}", or change one of them`;
      this.complain(place, `"${twin.id}" has the same signs (${twin.place}). ${advice}.`);
    }
    if (earlier) return;
    this.signs.set(id, sign);
    this.signsByGloss.set(gloss, sign);
  }

  private addVariant(id: LuId, gloss: GlossToken, place: string): void {
    const sign = this.signs.get(id);
    if (!sign) this.complain(place, 'A variant stands where its sign has its gloss.');
    else sign.variants = [...(sign.variants ?? []), gloss];
  }
}

function describeMissingSign(gloss: GlossToken, near: string): string {
  // Only the ending of a sign is in lower case: GIVE-me
  const isWritten = /^[A-Z0-9](?![a-z])/.test(gloss);
  if (!isWritten) return 'Behind "=" stand signs, in capitals. A question to the learner begins with "? ".';
  const advice = near ? `Is it ${near}?` : 'If its gloss has changed, change it here too.';
  return `No entry of the course teaches the sign ${gloss}. ${advice}`;
}

/** Returns whether the words differ in one letter, or in two exchanged letters. */
function getIfNearlySame(one: string, other: string): boolean {
  const getForms = (text: string) => [
    text,
    ...Array.from(text, (_, at) => text.slice(0, at) + text.slice(at + 1)),
  ];
  const forms = getForms(one);
  return getForms(other).some((form) => forms.includes(form));
}

export function getKind(gloss: string): SignKind {
  if (gloss.includes(' ')) return 'sentence';
  if (/^[A-Z]$/.test(gloss)) return 'letter';
  if (/^\d+$/.test(gloss)) return 'number';
  if (/^[A-Z](-[A-Z])+$/.test(gloss)) return 'spelled';
  return 'word';
}

/** Returns "Right" for "Right (direction)". */
function removeNote(text: string): string {
  return text.replace(/ \([^)]*\)$/, '');
}
