/*
 * Shows the customer's personal information in Money's frame. OfMoneyCustomer stands outermost
 * because for guests it draws a frame of its own, with the same title; the other way round, a
 * guest would see two.
 */
import { PersonalInformation, ProfilePage } from "../../../src/account/ProfileScreen";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import { MoneyUtil } from "../MoneyUtil";
import { OfMoneyCustomer } from "../OfMoneyCustomer";

/** Who the customer is, and how they get in. */
export const MoneyProfileScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <OfMoneyCustomer navigator={navigator} title={I18n.t("profile")}>
    <MoneyScreenWrapper navigator={navigator} title={I18n.t("profile")}>
      <ProfilePage navigator={navigator} offsetHeader="none">
        <PersonalInformation navigator={navigator} />
      </ProfilePage>
    </MoneyScreenWrapper>
  </OfMoneyCustomer>
);

// A function, so the status bar's colour is read from the theme when the options are asked for.
MoneyProfileScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

export default MoneyProfileScreen;
