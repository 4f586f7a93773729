import type { User } from './accounts';
import { asList, asOptionalText, asRecord, asText, type Fields } from './input';
import type { Database } from './openDatabase';
import { Refusal } from './Refusal';

const MAX_SIGNS = 2000;
const MAX_RESULTS = 50;
const MIN_QUERY_LENGTH = 4;

/** Sign collections that learners make. A private one is seen by its owner alone. */
export function createCollections(database: Database) {
  const read = (rows: { json?: unknown }[]) => rows.map(({ json }) => JSON.parse(String(json)));

  return {
    /** Keeps the newest copy. */
    createOrUpdate(user: User, body: Fields): string {
      const collection = asRecord(body.collection, 'collection');
      const id = asText(collection.id ?? collection.slug, 'The id of a collection');
      const title = asOptionalText(collection.title, 'title', 1000) ?? id;
      for (const sign of asList(collection.idArr, 'idArr', MAX_SIGNS))
        asText(sign, 'A sign of the collection', 500);
      // A device with a wrong clock must not have the last word for ever
      const lastUpdateMs = Math.min(Number(collection.lastUpdateMs) || 0, Date.now());
      database.transaction(() => {
        const stored = database.get('SELECT ownerId, lastUpdateMs FROM collections WHERE id = ?', id);
        if (stored && stored.ownerId !== user.id)
          throw new Refusal(403, 'This collection belongs to somebody else');
        if (stored && Number(stored.lastUpdateMs) > lastUpdateMs) return;
        const json = JSON.stringify({ ...collection, id, slug: id });
        const isPublic = collection.isPublic === true ? 1 : 0;
        database.run(
          'INSERT OR REPLACE INTO collections VALUES (?, ?, ?, ?, ?, ?)',
          id,
          user.id,
          isPublic,
          title,
          lastUpdateMs,
          json,
        );
      });
      return 'Success';
    },

    getOfUser(user: User) {
      const favourites = database.all(
        'SELECT slug FROM favourites WHERE userId = ? ORDER BY addedAtMs',
        user.id,
      );
      return {
        myCollections: read(database.all('SELECT json FROM collections WHERE ownerId = ?', user.id)),
        subscribedCollections: read(
          database.all(
            `SELECT json FROM collections JOIN favourites ON slug = id
             WHERE userId = ? AND ownerId != userId AND isPublic = 1`,
            user.id,
          ),
        ),
        subscribedCollectionSlugs: favourites.map(({ slug }) => slug),
      };
    },

    /** One change at a time, so that two devices don't undo each other's. */
    setFavourite(user: User, body: Fields): string {
      const slug = asText(body.slug, 'slug');
      if (body.setToFavourite) {
        database.run('INSERT OR IGNORE INTO favourites VALUES (?, ?, ?)', user.id, slug, Date.now());
      } else database.run('DELETE FROM favourites WHERE userId = ? AND slug = ?', user.id, slug);
      return 'Success';
    },

    getPublic(body: Fields) {
      const slug = asText(body.slug, 'slug');
      const [collection] = read(
        database.all('SELECT json FROM collections WHERE id = ? AND isPublic = 1', slug),
      );
      return collection ? { collection } : {};
    },

    search(query: string) {
      if (query.trim().length < MIN_QUERY_LENGTH) return { collections: [] };
      const pattern = `%${query
        .trim()
        .slice(0, 100)
        .replace(/[\\%_]/g, '\\$&')}%`;
      const rows = database.all(
        "SELECT json FROM collections WHERE isPublic = 1 AND title LIKE ? ESCAPE '\\' ORDER BY title LIMIT ?",
        pattern,
        MAX_RESULTS,
      );
      return { collections: read(rows) };
    },
  };
}
