import { View } from "react-native";
import { PersonalInformation, ProfilePage } from "../../../../src/account/ProfileScreen";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { GroceryModalHeader } from "../../GroceryModalHeader";

/** Who the customer is to the shop, in a modal of the grocery marketplace. */
export const GroceryProfileScreen = ({ navigator }: ScreenProps) => (
  <View style={styles.screen}>
    <GroceryModalHeader navigator={navigator} headerTitle={I18n.t("profile")} />
    <ProfilePage navigator={navigator} offsetHeader="none">
      <PersonalInformation navigator={navigator} />
    </ProfilePage>
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: "$whiteColor" } });
