import { PersonalInformation, ProfilePage } from "../../../src/account/ProfileScreen";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import { MoneyUtil } from "../MoneyUtil";

/** Who the customer is, and how they get in. */
export const MoneyProfileScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <MoneyScreenWrapper navigator={navigator} title={I18n.t("profile")}>
    <ProfilePage navigator={navigator} offsetHeader="none">
      <PersonalInformation navigator={navigator} />
    </ProfilePage>
  </MoneyScreenWrapper>
);

MoneyProfileScreen.options = () => MoneyUtil.getDefaultScreenOptions(false);

export default MoneyProfileScreen;
