import { useCallback, useEffect, useRef, useState } from "react";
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

/** The deals of a row, asked for once and again by `load`. */
export function useDeals<Slot>(item: DealsItem, ask: Ask) {
  const [memory] = useState(() => rowMemory<{ columns?: Columns<Slot> }>(item, "deals", () => ({})));
  const [deals, setDeals] = useState<Deals<Slot>>({
    columns: memory.columns ?? [],
    isLoading: !memory.columns,
  });
  const latest = useRef(0);
  const { path, body } = item;

  const load = useCallback(async () => {
    latest.current += 1;
    const turn = latest.current;
    const answer = path ? await ask(path, body).catch(() => undefined) : { data: {} };
    if (turn !== latest.current) return;
    const given = withoutNulls(answer?.data as DealColumns<Slot> | undefined);
    if (answer) memory.columns = given?.columns ?? memory.columns ?? [];
    setDeals({ columns: memory.columns ?? [], isLoading: false });
  }, [ask, path, body, memory]);

  useEffect(() => {
    if (!memory.columns) void load();
    return () => {
      latest.current += 1;
    };
  }, [memory, load]);
  return { deals, load };
}
