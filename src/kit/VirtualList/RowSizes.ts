/** Which rows lie within a stretch of the list: from `first` up to, but not with, `end`. */
export interface Span {
  first: number;
  end: number;
}

const typicalBeforeAnyIsMeasured = 100;
const smallestGuess = 40;

/** How long the rows of a list are. A row that was never drawn counts as a typical one. */
export class RowSizes {
  private ids: readonly string[] = [];
  private readonly measured = new Map<string, number>();
  private positions: number[] | undefined;
  private typical: number | undefined;

  constructor(
    private readonly estimate?: number,
    private readonly fixed?: (index: number) => number,
  ) {}

  get count(): number {
    return this.ids.length;
  }

  setRows(ids: readonly string[]): void {
    if (ids === this.ids) return;
    this.ids = ids;
    this.positions = undefined;
  }

  measure(id: string, length: number): boolean {
    if (this.fixed || this.measured.get(id) === length) return false;
    this.measured.set(id, length);
    this.positions = undefined;
    return true;
  }

  /** Undefined for a row that was never drawn. */
  measuredLength(index: number): number | undefined {
    return this.fixed?.(index) ?? this.measured.get(this.ids[index] ?? "");
  }

  length(index: number): number {
    return this.measuredLength(index) ?? this.guess();
  }

  /** Where a row begins; for the number of rows, where the last one ends. */
  start(index: number): number {
    return this.starts()[index] ?? 0;
  }

  indexOf(id: string): number {
    return this.ids.indexOf(id);
  }

  idAt(index: number): string | undefined {
    return this.ids[index];
  }

  span(from: number, to: number): Span {
    const first = Math.max(0, Math.min(this.rowAt(from), this.count - 1));
    return { first, end: Math.min(this.count, Math.max(first, this.rowAt(to)) + 1) };
  }

  private rowAt(position: number): number {
    const starts = this.starts();
    let [low, high] = [0, this.count];
    while (low < high) {
      const middle = (low + high + 1) >> 1;
      if ((starts[middle] ?? 0) <= position) low = middle;
      else high = middle - 1;
    }
    return low;
  }

  private starts(): number[] {
    if (this.positions) return this.positions;
    const positions = [0];
    let end = 0;
    for (let index = 0; index < this.count; index++) {
      end += this.length(index);
      positions.push(end);
    }
    this.positions = positions;
    return positions;
  }

  /** Settled once, by the first rows on the screen: a guess that moved would move every row with it. */
  private guess(): number {
    if (this.estimate || this.typical) return this.estimate || (this.typical as number);
    const lengths = [...this.measured.values()].filter((length) => length > 0).sort((a, b) => a - b);
    const middle = lengths[lengths.length >> 1];
    if (middle === undefined) return typicalBeforeAnyIsMeasured;
    this.typical = Math.max(smallestGuess, middle);
    return this.typical;
  }
}
