/** A reply that is JSON text already. `isForAll`: many clients get the same text, so its compressed form is cached. */
export class SerializedJson {
  constructor(
    readonly text: string,
    readonly isForAll = false,
  ) {}
}
