/*
 * Hands the page stored under the loyalty account banners to `ModuleRows`, even while it is still
 * undefined, since no check stands in between.
 */
import { ModuleRows } from "../../cms/ModuleRows";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";

/** What the membership shows in the account. */
export function Loyalty({ navigator }: { navigator: ScreenNavigator }) {
  const page = useAppSelector(({ customer }) => customer.loyalty?.banners?.account?.cms);
  return <ModuleRows page={page} navigator={navigator} canonicalUrl="/account" />;
}
