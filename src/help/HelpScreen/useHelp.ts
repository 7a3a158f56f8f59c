/*
 * Keeps the state of a walk through the help pages and offers the steps that change it. Loading a
 * page, picking an order and changing the year all run through take, which shows the interim
 * state, awaits the step and stores its result or its error. Both take and wait call the same
 * begin, so a newer step of either kind makes the older one's result void. The server returns the
 * page history, from which the way back is worked out.
 */
import { useEffect, useRef, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { isSignInWanted } from "../../api/isSignInWanted";
import type { FilterChoice, OrderCardData, OrderGroup, OrderListData } from "../../orders/OrderData";
import { OrderService } from "../../orders/OrderService";
import { ScreenState } from "../../store/states";
import { isRecord } from "../../utils/isRecord";
import { present } from "../../utils/present";
import { useNewest } from "../../utils/useNewest";
import { withoutNulls } from "../../utils/withoutNulls";
import { type HelpOrder, type HelpPage, type ReferenceType, referenceOf } from "../HelpPageData";
import { SmartAssistService } from "../SmartAssistService";
import { firstGroup } from "./orderGroups";

/** The orders among which the customer picks one. */
export interface OrderChoice {
  groups: readonly OrderGroup[];
  years: readonly FilterChoice[];
  /**
   * Position in years, not the year itself; loadOrders looks up the key to send with it.
   */
  yearIndex: number;
  /**
   * The dataGroup of the open group, or an empty string when there are no groups.
   */
  selectedGroup: string;
}

/**
 * One object holds everything, so a step replaces it in a single update and a failure can fall
 * back on the snapshot it started from.
 */
interface Conversation {
  /** Of the page that was asked for last, whether it has come or not. */
  code: string;
  screenState: ScreenState;
  message: string;
  /** The server answers customers only. */
  isForCustomers?: boolean;
  /**
   * Missing until the first page has come. While the next one loads, the former page stays here.
   */
  page?: HelpPage;
  /** That of the last page shown. */
  pageHistory: readonly string[];
  referenceNr?: string;
  referenceType?: ReferenceType;
  currentOrder?: HelpOrder;
  /**
   * Set only when the page asks for an order; each newly loaded page starts without it.
   */
  orders?: OrderChoice;
  /** Counts the pages that were shown. */
  showing: number;
}

/**
 * Read for the first state only; later changes to these values don't reach the conversation.
 */
export interface HelpSubject {
  order?: HelpOrder;
  referenceNr?: string;
  referenceType?: ReferenceType;
}

/**
 * With no years known yet the key is undefined and the request names no year; the answer then
 * brings the years to choose from. The open group is chosen anew each time, as another year may
 * have other groups.
 */
async function loadOrders(years: readonly FilterChoice[], yearIndex: number): Promise<OrderChoice> {
  const { data } = await OrderService.getOrdersV2(years[yearIndex]?.key);
  if (!isRecord(data)) throw new Error("The answer holds no orders");
  const { dataGroups: groups = [], filters } = withoutNulls<OrderListData>(data);
  return { groups, years: filters?.year ?? [], yearIndex, selectedGroup: firstGroup(groups) };
}

/** The walk through the help's pages. Of overlapping steps the last one holds. */
export function useHelp(code: string, { order, referenceNr, referenceType }: HelpSubject) {
  const begin = useNewest();
  const [help, setHelp] = useState<Conversation>({
    code,
    screenState: ScreenState.LOADING,
    message: "",
    pageHistory: [],
    showing: 0,
    referenceNr,
    referenceType,
    currentOrder: order,
  });
  // A ref, because replacing the step to repeat needs no render of its own.
  const retry = useRef<() => void>(undefined);

  /** Shows what a step brings, unless another has begun since. */
  const take = async (
    from: Conversation,
    step: () => Promise<Conversation>,
    onShown?: (next: Conversation) => void,
  ) => {
    const isNewest = begin();
    setHelp(from);
    // Repeats the step from the same snapshot, so the error state doesn't leak into the new
    // attempt.
    retry.current = () => void take(from, step, onShown);
    try {
      const next = await step();
      if (!isNewest()) return;
      setHelp(next);
      onShown?.(next);
    } catch (error) {
      const failure = { message: getDefaultApiError(error), isForCustomers: isSignInWanted(error) };
      // The failed page's code stays in from, but page and history are still those of the page
      // shown before.
      if (isNewest()) setHelp({ ...from, ...failure, screenState: ScreenState.ERROR });
    }
  };

  // A caller whose changes aren't in the state yet passes them as before, as pickOrder does.
  const load = (pageCode: string, before: Conversation = help) => {
    const from = { ...before, code: pageCode };
    const { pageHistory, referenceNr, referenceType, orders } = from;
    const about = referenceNr ? { referenceNr, referenceType } : {};
    // Runs once the page is shown, so failed or outdated loads aren't tracked.
    const track = ({ page }: Conversation) =>
      AnalyticsZAT.track("need_help_page", {
        page_type: page?.page_type,
        page_code: page?.page_code,
        ...(referenceNr && { reference_type: referenceType, reference_nr: referenceNr }),
      });
    const step = async () => {
      const { data } = await SmartAssistService.getPageDetails(pageCode, { pageHistory, ...about });
      if (!isRecord(data) || !isRecord(data.page)) throw new Error("The answer holds no page");
      const page: HelpPage = withoutNulls(data.page);
      const next = {
        ...from,
        page,
        pageHistory: present(page.page_history),
        message: "",
        showing: from.showing + 1,
      };
      const shown = { ...next, screenState: ScreenState.SUCCESS, orders: undefined };
      if (data.selection_api !== "/order_listing") return shown;
      // The page appears only after its orders have come too; if they fail, the whole step fails.
      // Years known from before are kept, so loading the page again stays on the chosen year.
      const choice = await loadOrders(orders?.years ?? [], orders?.yearIndex ?? 0);
      return {
        ...shown,
        orders: choice,
        referenceNr: undefined,
        referenceType: undefined,
        currentOrder: undefined,
      };
    };
    return take({ ...from, screenState: ScreenState.LOADING }, step, track);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first page is loaded once
  useEffect(() => void load(code), []);

  const { page, pageHistory, orders, screenState } = help;
  // After a failure the last entry is still the page to return to. With the history a, b, c, going
  // back from c leads to b, but if d failed to load it leads to c.
  const previous = screenState === ScreenState.ERROR ? pageHistory.at(-1) : pageHistory.at(-2);
  return {
    ...help,
    load: (pageCode: string) => void load(pageCode),
    retry: () => retry.current?.(),
    /** Absent where there is no page to go back to. */
    goBack: previous ? () => void load(previous) : undefined,
    pickOrder: (entry: OrderCardData) => {
      const next = page?.page_misc?.next_page_code;
      if (next) void load(next, { ...help, ...referenceOf(entry), currentOrder: entry, orders: undefined });
    },
    // Changes the state without a request and without begin, so a running step isn't cancelled.
    selectGroup: (selectedGroup: string) =>
      setHelp((now) => (now.orders ? { ...now, orders: { ...now.orders, selectedGroup } } : now)),
    selectYear: (yearIndex: number) => {
      if (!orders || yearIndex === orders.yearIndex) return;
      // The year switches at once, while the old groups stay until the new ones arrive.
      const from = { ...help, orders: { ...orders, yearIndex }, screenState: ScreenState.RELOADING };
      void take(from, async () => ({
        ...from,
        orders: await loadOrders(orders.years, yearIndex),
        screenState: ScreenState.SUCCESS,
      }));
    },
    /** Something the page waits for without leaving; tells whether the page is still there afterwards. */
    wait: async <Result>(
      work: () => Promise<Result>,
      done: (result: Result) => void,
      fail: (text: string) => void,
    ) => {
      const isNewest = begin();
      const stop = () => setHelp((now) => ({ ...now, screenState: ScreenState.SUCCESS }));
      setHelp((now) => ({ ...now, screenState: ScreenState.RELOADING }));
      try {
        const result = await work();
        if (!isNewest()) return;
        // Comes before done, so that a page load started there isn't marked as finished by this
        // update.
        stop();
        done(result);
      } catch (error) {
        if (!isNewest()) return;
        stop();
        fail(getDefaultApiError(error));
      }
    },
  };
}

export type Help = ReturnType<typeof useHelp>;
