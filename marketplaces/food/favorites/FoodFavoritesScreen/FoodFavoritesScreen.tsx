/*
 * Shows the favourites tab in one of three ways, chosen by the customer's status in the store: the
 * list, a loader or an invitation to sign in. The header stays in place in all three, and a new
 * status from the selector changes what is below it. The list gets no codes from here, just the
 * navigator.
 */
import { customerStatusHandler } from "../../../../src/account/customerStatusHandler";
import { I18n } from "../../../../src/i18n/I18n";
import { EmptyView } from "../../../../src/kit/EmptyView";
import { Loader } from "../../../../src/kit/Loader";
import { ScreenView } from "../../../../src/kit/ScreenView";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FoodHeaderTitle } from "../../FoodHeaderTitle";
import { FavoritesList } from "./FavoritesList";

function Guest({ navigator }: { navigator: ScreenNavigator }) {
  // The function hands itself over by name and isn't called again here; by the time a press runs
  // it, the constant has been assigned.
  const signIn = () => customerStatusHandler(navigator, signIn, () => undefined);
  return (
    <EmptyView
      title={I18n.t("food_favorites_none")}
      message={I18n.t("food_favorites_guest")}
      image={ThemeManager.icons.favoritesTab}
      buttonText={I18n.t("sign_in")}
      buttonAction={signIn}
    />
  );
}

/** The tab with the customer's favourite restaurants. */
export const FoodFavoritesScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const status = useAppSelector(({ customer }) => customer.status);
  const customerCode = useAppSelector(({ customer }) => customer.id);
  const renderContent = () => {
    // A new customer id gives the list a new key, so React builds it afresh and no local state of
    // the former customer stays on.
    if (status === CustomerState.SIGNED_IN) return <FavoritesList key={customerCode} navigator={navigator} />;
    // Without this case a customer whose status isn't settled yet would see the invitation below.
    if (status === CustomerState.UNKNOWN) return <Loader style={styles.loader} />;
    return <Guest navigator={navigator} />;
  };
  return (
    <ScreenView offsetHeader="statusbar" style={styles.screen}>
      <FoodHeaderTitle title={I18n.t("tab_favorites")} style={styles.header} textStyle={styles.title} />
      {renderContent()}
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  screen: { backgroundColor: "$foodLightGray" },
  header: { paddingHorizontal: "$edgeSpacing", paddingVertical: 14, backgroundColor: "$whiteColor" },
  title: { fontSize: "$appFontTitleSmall", fontWeight: "bold", color: "$foodChineseBlack" },
  loader: { marginTop: 40 },
});
