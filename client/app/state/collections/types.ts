/** A list of signs: built in, or made by a learner. */
export interface Collection {
  objectType: 'Collection';
  id: string;
  getId(): string;
}
