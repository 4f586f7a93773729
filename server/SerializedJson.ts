/** A reply that is JSON text already. The compressed form of the latest reply with a `cacheKey` is cached. */
export class SerializedJson {
  constructor(
    readonly text: string,
    readonly cacheKey?: string,
  ) {}
}
