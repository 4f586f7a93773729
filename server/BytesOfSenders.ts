/** How much of the server's memory each sender fills. */
export class BytesOfSenders {
  ofAll = 0;
  private readonly bySender = new Map<string, number>();

  add(sender: string, bytes: number): void {
    this.ofAll += bytes;
    const bytesOfSender = this.of(sender) + bytes;
    if (bytesOfSender) this.bySender.set(sender, bytesOfSender);
    else this.bySender.delete(sender);
  }

  of(sender: string): number {
    return this.bySender.get(sender) ?? 0;
  }
}
