import { useRecord } from "../../../../src/api/useRecord";
import { ScreenState } from "../../../../src/store/states";
import type { DailySubscriptionsData } from "./DailySubscriptionData";

/** The same record until there is an answer. */
const nothing: DailySubscriptionsData = {};

const isFilled = (info?: DailySubscriptionsData): info is DailySubscriptionsData =>
  Object.keys(info ?? {}).length > 0;

/**
 * One of the views of what is subscribed. What is opened from it hands its changes to `update`: the whole new view,
 * or nothing where it has to be read again.
 */
export function useSubscriptions(
  read: () => Promise<{ data?: { data?: DailySubscriptionsData | null } | null }>,
) {
  const { data, screenState, message, load, show } = useRecord(async () => {
    const { data: body } = await read();
    return { data: body?.data as DailySubscriptionsData };
  }, "");
  return {
    info: data ?? nothing,
    screenState,
    message,
    load,
    update(info?: DailySubscriptionsData) {
      if (isFilled(info)) show(info);
      else void load(ScreenState.RELOADING);
    },
  };
}
