/** An answer that needn't be written as JSON, because it is made of such texts. */
export class ReadyJson {
  constructor(readonly text: string) {}
}
