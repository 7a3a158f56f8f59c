/*
 * Greets the customer by name with the date of joining, or a guest with general words, all read
 * from the customer in the store.
 */
import { View } from "react-native";
import { formatDate } from "../../../../src/i18n/formatDate";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { styles } from "./styles";

/** Who the customer is, and since when. */
export function Greeting() {
  const { status, firstName, lastName, joinDate } = useAppSelector(({ customer }) => customer);
  const isSignedIn = status === CustomerState.SIGNED_IN;
  const formattedJoinDate = formatDate(joinDate, "D MMMM YYYY");
  // Missing names are dropped before joining, so a first name alone gets no trailing space.
  const title = isSignedIn ? [firstName, lastName].filter(Boolean).join(" ") : I18n.t("grocery_hello_guest");
  // Signed in but without a date to show, the second line is left out, as its sentence is built
  // around the date. Guests keep theirs.
  const isNew = isSignedIn && !formattedJoinDate;
  return (
    <View style={styles.greeting}>
      <Text allowFontScaling accessibilityRole="header" style={styles.hello}>
        {title}
      </Text>
      {isNew ? null : (
        <Text allowFontScaling style={styles.underHello}>
          {isSignedIn
            ? I18n.t("grocery_hello_user_subtext", { formattedJoinDate })
            : I18n.t("grocery_hello_guest_subtext")}
        </Text>
      )}
    </View>
  );
}
