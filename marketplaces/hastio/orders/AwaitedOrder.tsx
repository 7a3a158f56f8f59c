/*
 * Fills the place of an order that isn't there yet: `NoOrder` without a number, a loader until an
 * attempt has ended, then an error with a retry.
 */
import { type ComponentProps, useEffect, useState } from "react";
import { FeedbackView } from "../../../src/kit/FeedbackView";
import { ScreenState } from "../../../src/store/states";
import { HTLoader } from "../kit/HTLoader";
import { NoOrder } from "./NoOrder";

interface AwaitedOrderProps extends ComponentProps<typeof NoOrder> {
  isLoading: boolean;
  loadAgain: () => Promise<unknown>;
}

/** Stands where an order will be, and asks for it again where it didn't come. */
export function AwaitedOrder({ isLoading, loadAgain, orderNr, navigator }: AwaitedOrderProps) {
  const [hasFailed, setFailed] = useState(false);
  // The cleanup runs when `isLoading` goes from true to false, so the end of loading counts as
  // failure if this is still shown.
  useEffect(() => (isLoading ? () => setFailed(true) : undefined), [isLoading]);
  const retry = async () => {
    setFailed(false);
    await loadAgain();
    setFailed(true);
  };
  if (!orderNr) return <NoOrder orderNr={orderNr} navigator={navigator} />;
  if (isLoading || !hasFailed) return <HTLoader />;
  return (
    <FeedbackView
      state={ScreenState.ERROR}
      offsetHeader="none"
      errorView={{ buttonAction: () => void retry() }}
    />
  );
}
