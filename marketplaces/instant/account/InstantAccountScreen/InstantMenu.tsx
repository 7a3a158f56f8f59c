/*
 * Lists the orders of a signed-in customer, followed by entries that the server's config adds for
 * guests as well. Referrals and vip are followed as in-app links, while the additional items open
 * as web pages. With none of these to show, the section is left out together with its title.
 */
import { Section } from "../../../../src/account/AccountScreen";
import { I18n } from "../../../../src/i18n/I18n";
import { AccountButton } from "../../../../src/kit/AccountButton";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import { pushWebViewScreen } from "../../../../src/webview/pushWebViewScreen";

/**
 * Takes no navigator: the link itself, not this menu, says where to go.
 */
const followLink = (link: string) =>
  EventEmitter.handleDeepLink({
    link,
    payload: "inAppDeepLink",
    tab: TabBarItemIndex.INSTANT_MY_ACCOUNT,
  });

/** The customer's orders, and what the server adds to them. */
export function InstantMenu({ navigator }: { navigator: ScreenNavigator }) {
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const account = useAppSelector(({ instantConfig }) => instantConfig.account);
  // present goes first, since the filter takes each entry apart and would throw on an undefined
  // one. Entries without a title are dropped, as it is all the button would say.
  const promoted = present([account?.referrals, account?.vip]).filter(({ menuItem }) => menuItem?.title);
  const additional = present(account?.additionalMenuItems);
  // A customer has at least the orders. For a guest the counts decide: one referral and no
  // additional items make 1, so the section shows.
  if (!isSignedIn && promoted.length + additional.length === 0) return null;
  return (
    <Section title={I18n.t("instant")}>
      {isSignedIn ? (
        <AccountButton
          title={I18n.t("instant_account_orders")}
          icon={ThemeManager.icons.shipment}
          onPress={() => void navigator.push({ screen: "zarn.InstantOrdersScreen" })}
        />
      ) : null}
      {promoted.map(({ menuItem, url }) => (
        <AccountButton
          key={url}
          title={menuItem.title}
          iconUrl={menuItem.icon}
          onPress={() => followLink(url)}
        />
      ))}
      {additional.map(({ icon, title, url = "" }) => (
        <AccountButton
          key={title}
          title={title}
          iconUrl={icon}
          onPress={() => pushWebViewScreen(navigator, url)}
        />
      ))}
    </Section>
  );
}
