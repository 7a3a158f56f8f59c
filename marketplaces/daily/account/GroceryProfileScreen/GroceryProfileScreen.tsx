import { PersonalInformation, ProfilePage } from "../../../../src/account/ProfileScreen";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { GroceryModal } from "../../GroceryModalHeader";

/** Who the customer is to the shop, in a modal of the grocery marketplace. */
export const GroceryProfileScreen = ({ navigator }: ScreenProps) => (
  <GroceryModal navigator={navigator} headerTitle={I18n.t("profile")}>
    <ProfilePage navigator={navigator} offsetHeader="none">
      <PersonalInformation navigator={navigator} />
    </ProfilePage>
  </GroceryModal>
);
