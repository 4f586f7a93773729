export interface ContentViewProps<Value> {
  value: Value;
  /** Scale factor of the texts. */
  sf: number;
}
