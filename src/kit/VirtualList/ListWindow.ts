import type { RowSizes, Span } from "./RowSizes";

/** Which rows of a list are drawn: those on the screen and some way around it. */
export class ListWindow {
  span: Span;
  /** The list's own room before its content. */
  padding = 0;
  header = 0;
  offset = 0;
  private isMeasured = false;
  private drawn = { before: 0, after: 0 };

  constructor(
    readonly sizes: RowSizes,
    /** The length of the list on the screen. */
    public view: number,
    private readonly initialCount: number,
    /** How far beyond either edge rows are drawn, in lengths of the list. */
    public margin: number,
  ) {
    this.span = { first: 0, end: initialCount };
  }

  /** What stands before the first row. */
  get lead(): number {
    return this.padding + this.header;
  }

  /** The row at the top of the screen stays there, whatever comes before it now. */
  setRows(ids: readonly string[]): void {
    const { sizes } = this;
    const top = this.offset - this.lead;
    const { first } = sizes.span(top, top);
    const id = sizes.idAt(first);
    const within = top - sizes.start(first);
    sizes.setRows(ids);
    const index = top > 0 && id !== undefined ? sizes.indexOf(id) : -1;
    if (index >= 0) this.offset = this.lead + sizes.start(index) + within;
    this.span = this.isMeasured
      ? this.around(this.margin)
      : { first: 0, end: Math.min(this.initialCount, ids.length) };
  }

  /** The lengths of the boxes that stand for the rows before and after. */
  get boxes(): { before: number; after: number } {
    const { sizes, span } = this;
    return { before: sizes.start(span.first), after: sizes.start(sizes.count) - sizes.start(span.end) };
  }

  /** To be asked after a scroll or a measurement: whether the list must be drawn again. */
  move(): boolean {
    this.isMeasured = true;
    const next = this.next();
    if (next.first !== this.span.first || next.end !== this.span.end) {
      this.span = next;
      return true;
    }
    const { before, after } = this.boxes;
    return Math.abs(before - this.drawn.before) > 1 || Math.abs(after - this.drawn.after) > 1;
  }

  commit(): void {
    this.drawn = this.boxes;
  }

  get seen(): Span {
    return this.around(0);
  }

  /** Whether everything on the screen has been drawn. */
  get isDrawn(): boolean {
    const { span, seen } = this;
    return span.first <= seen.first && span.end >= seen.end;
  }

  /** What is about to be seen comes at once, the rest of the margin row by row, so that no frame waits for all of it. */
  private next(): Span {
    const { span } = this;
    const near = this.around(this.margin / 4);
    const wanted = this.around(this.margin);
    if (span.end < near.first || span.first > near.end) return near;
    const first = Math.min(span.first, near.first);
    const end = Math.max(span.end, near.end);
    if (end - first > 2 * (wanted.end - wanted.first)) {
      return { first: Math.max(first, wanted.first), end: Math.min(end, wanted.end) };
    }
    if (first < span.first || end > span.end) return { first, end };
    if (end < wanted.end) return { first, end: end + 1 };
    return { first: first > wanted.first ? first - 1 : first, end };
  }

  private around(margin: number): Span {
    const top = this.offset - this.lead;
    return this.sizes.span(top - margin * this.view, top + (1 + margin) * this.view);
  }
}
