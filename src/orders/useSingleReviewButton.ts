import { useAppSelector } from "../store/AppHooks";

/** How a test shows reviews in the list of orders; the screens that open from there report it. */
export const useSingleReviewButton = () =>
  useAppSelector(({ settings }) => settings.abTests.orderlist_buttons?.config?.single_review_button ?? false);
