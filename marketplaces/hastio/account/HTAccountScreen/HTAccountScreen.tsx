/*
 * Puts together the account tab from a cover and a page of sections. The sign-in status in the
 * store decides the cover and whether the customer's own account and support sections appear;
 * settings and the footer are there for guests too. The chat is initialised on mounting.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { AccountPage } from "../../../../src/account/AccountScreen";
import { ButtonsSet } from "../../../../src/navigation/NavigationKit";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors } from "../../theme/tokens";
import { HTAccountCover } from "../HTAccountCover";
import { HTZendeskChat } from "../HTZendeskChat";
import { HTAccountScreenFooter } from "./HTAccountScreenFooter";
import { HTSigninCover } from "./HTSigninCover";
import { MyAccount, Settings, Support } from "./sections";

/** The fourth tab: who the customer is here, and what belongs to them. */
export const HTAccountScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  // Any status other than SIGNED_IN is treated as a guest.
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  useEffect(HTZendeskChat.init, []);
  return (
    <View style={styles.screen}>
      {isSignedIn ? <HTAccountCover /> : <HTSigninCover navigator={navigator} />}
      <AccountPage navigator={navigator} offsetHeader="none" style={styles.page}>
        {isSignedIn ? <MyAccount navigator={navigator} /> : null}
        {isSignedIn ? <Support navigator={navigator} /> : null}
        <Settings navigator={navigator} />
        <HTAccountScreenFooter navigator={navigator} />
      </AccountPage>
    </View>
  );
};

/** Over the profile, which leads here too, it has a way back. */
const getBackButton = () => {
  // The set may have no such button, and then the list stays empty rather than holding undefined.
  const back = ButtonsSet.item("back");
  return back ? [back] : [];
};

// Compared with undefined because a tab index of 0 counts as well. Without an index, leftButtons
// is left out altogether instead of being set to an empty list.
HTAccountScreen.options = ({ screenTabIndex }) => ({
  topBar: {
    ...(screenTabIndex !== undefined && { leftButtons: getBackButton() }),
    drawBehind: false,
    title: {
      component: { name: "zarn.HTExperienceSwitcher", alignment: "center", passProps: { tab: 4 } },
    },
  },
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: HTColors.pageBackground },
  page: { backgroundColor: HTColors.pageBackground },
});
