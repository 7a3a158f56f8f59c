import { ModuleRows } from "../../cms/ModuleRows";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";

/** What the server has to say to this customer. */
export function AccountBanners({ navigator }: { navigator: ScreenNavigator }) {
  const page = useAppSelector(({ customer }) => customer.accountBanners);
  return <ModuleRows page={page} navigator={navigator} canonicalUrl="/account" />;
}
