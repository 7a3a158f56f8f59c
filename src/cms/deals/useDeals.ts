import { useCallback, useEffect, useReducer } from "react";
import { withoutNulls } from "../../utils/withoutNulls";
import { rowMemory } from "../rowMemory";
import type { DealColumns, DealsItem } from "./deals";

type Columns<Slot> = NonNullable<DealColumns<Slot>["columns"]>;

/** New after each request, also after one that failed and left the deals as they were. */
export interface Deals<Slot> {
  columns: Columns<Slot>;
  isLoading: boolean;
}

type Ask = (path: string, body: unknown) => Promise<{ data: unknown }>;

interface Memory<Slot> {
  deals: Deals<Slot>;
  isAnswered?: boolean;
  /** Of several requests the last counts, and none once the row is gone. */
  turn: number;
}

/** The deals of a row, asked for once and again by `load`. */
export function useDeals<Slot>(item: DealsItem, ask: Ask) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const memory = rowMemory<Memory<Slot>>(item, "deals", () => ({
    deals: { columns: [], isLoading: true },
    turn: 0,
  }));
  const { path, body } = item;

  const load = useCallback(async () => {
    memory.turn += 1;
    const { turn } = memory;
    const answer = path ? await ask(path, body).catch(() => undefined) : { data: {} };
    if (turn !== memory.turn) return;
    const given = withoutNulls(answer?.data as DealColumns<Slot> | undefined);
    memory.deals = { columns: given?.columns ?? memory.deals.columns, isLoading: false };
    memory.isAnswered ||= answer !== undefined;
    redraw();
  }, [ask, path, body, memory]);

  useEffect(() => {
    if (!memory.isAnswered) void load();
    return () => {
      memory.turn += 1;
    };
  }, [memory, load]);
  return { deals: memory.deals, load };
}
