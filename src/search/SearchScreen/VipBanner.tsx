/*
 * Takes the search banner's page from the customer's loyalty data and renders it as module rows.
 * If a step on the way to it is missing, `page` is undefined.
 */
import { ModuleRows } from "../../cms/ModuleRows";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";

/** What the membership shows in searches. */
export function VipBanner({ navigator }: { navigator: ScreenNavigator }) {
  // Selects just the page, so other changes in the store don't render the banner again.
  const page = useAppSelector(({ customer }) => customer.loyalty?.banners?.search?.cms);
  return <ModuleRows page={page} navigator={navigator} canonicalUrl="/search-suggestions-screen" />;
}
