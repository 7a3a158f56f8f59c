/*
 * Lays out the profile: the marketplace's own content as children, then the security block, and a
 * toast when a phone number has been added or changed. `SecurityInformation` reports the new
 * number through `showNewNumber`, which sets the toast's text and has the customer loaded again
 * into the store.
 */
import { type ReactNode, useEffect, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { ScrollView, type ScrollViewProps } from "../../kit/ScrollView";
import { Toast } from "../../kit/Toast";
import { Marketplace } from "../../marketplace/Marketplace";
import { WhoamiActions } from "../../marketplace/whoami";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch } from "../../store/AppHooks";
import { CustomerActions } from "../CustomerActions";
import { SecurityInformation } from "./SecurityInformation";
import { styles } from "./styles";

interface Props extends Pick<ScrollViewProps, "offsetHeader"> {
  navigator: ScreenNavigator;
  /** Who the customer is, as the marketplace shows it. */
  children: ReactNode;
}

/** The profile of any marketplace. */
export function ProfilePage({ navigator, offsetHeader, children }: Props) {
  const dispatch = useAppDispatch();
  // Empty means no toast. Hiding sets it back to empty, so the same message can appear again after
  // a later change.
  const [toastMessage, setToastMessage] = useState("");
  // Runs once per mount; if `trackPage` returns a function, React takes it as the effect's
  // cleanup.
  useEffect(() => AnalyticsZAT.trackPage("profile"), []);

  // `true` stands for a first number and picks `phone_number_added`, `false` picks
  // `phone_number_changed`. The toast doesn't wait for the requests below, so a failed reload
  // shows its error besides.
  const showNewNumber = (isNew: boolean) => {
    setToastMessage(I18n.t(isNew ? "phone_number_added" : "phone_number_changed"));
    const fail = (error: unknown) => showGenericError(getDefaultApiError(error));
    const failWithoutReason = () => showGenericError(I18n.t("common_something_went_wrong"));
    dispatch(CustomerActions.getCustomer(undefined, fail));
    // Nothing there needs more than the customer's own record.
    if (Marketplace.isInstant()) return;
    dispatch(CustomerActions.getCustomerLoyalty());
    dispatch(WhoamiActions.getWhoami(undefined, failWithoutReason));
  };
  return (
    <View style={styles.screen}>
      <ScrollView offsetHeader={offsetHeader} style={styles.screen} contentContainerStyle={styles.content}>
        {children}
        <SecurityInformation navigator={navigator} onNewNumber={showNewNumber} />
      </ScrollView>
      {toastMessage ? (
        <Toast position="top" message={toastMessage} onHide={() => setToastMessage("")} />
      ) : null}
    </View>
  );
}
