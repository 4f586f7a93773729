/** An answer that is written as JSON already. Of one that is for all there is only one copy in memory. */
export class SerializedJson {
  constructor(
    readonly text: string,
    readonly isForAll = false,
  ) {}
}
