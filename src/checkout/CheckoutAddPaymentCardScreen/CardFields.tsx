/*
 * Draws the inside of a card form: the logos of the accepted brands, the card inputs, a checkbox
 * for remembering the card and the submit button. It takes no props and keeps no typed values. The
 * inputs and the checkbox are known by their ids, and the button is given no handler here.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FormCheckbox } from "../../kit/FormCheckbox";
import { FormSubmitButton } from "../../kit/FormSubmitButton";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { CardInputs } from "../../payment/CardInputs";
import { useAppSelector } from "../../store/AppHooks";
import { CardToIcon } from "../../theme/CardToIcon";
import { StyleSheet } from "../../theme/StyleSheet";
import { styles as shared } from "../styles";

/**
 * Sets the order of the logos. Each name is also a key of the `cardBrand` settings and of
 * `CardToIcon`, so a new brand needs an entry in both.
 */
const brands = ["visa", "mastercard", "amex", "mada"] as const;

export function CardFields() {
  // With visa and mada truthy and the others not, just those two logos are drawn, visa first.
  const accepted = useAppSelector(({ settings }) => settings.cardBrand);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
      contentContainerStyle={styles.content}
    >
      <View style={styles.brands}>
        <Text style={shared.note}>{I18n.t("payment_card_form_accepted_card_title")}</Text>
        {brands
          .filter((brand) => accepted[brand])
          .map((brand) => (
            <Image key={brand} source={CardToIcon[brand]()} style={styles.brand} />
          ))}
      </View>
      <CardInputs
        number={{
          id: "card",
          label: I18n.t("enter_card_number"),
          placeholder: I18n.t("card_placeholder"),
          autoFocus: true,
        }}
        expiry={{ id: "expiry", label: I18n.t("expiry"), placeholder: I18n.t("expiry_date_placeholder") }}
        cvv={{ id: "cvv", label: I18n.t("cvv"), placeholder: I18n.t("cvv_placeholder"), autoComplete: "off" }}
      />
      <FormCheckbox
        id="rememberCard"
        label={I18n.t("remember_payment_card_title")}
        subText={I18n.t("remember_payment_card_description")}
      />
      <FormSubmitButton title={I18n.t("add_my_card")} />
    </ScrollView>
  );
}

/**
 * Sizes are expressions for the theme's StyleSheet. On a screen 800 high the form stops growing at
 * 560 and scrolls.
 */
const styles = StyleSheet.create({
  scroll: { maxHeight: "0.7 * $screenHeight" },
  content: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15", gap: 14 },
  brands: { flexDirection: "row", alignItems: "center", gap: 8 },
  brand: { width: 32, height: 20 },
});
