import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FormCheckbox } from "../../kit/FormCheckbox";
import { FormSubmitButton } from "../../kit/FormSubmitButton";
import { FormTextInput } from "../../kit/FormTextInput";
import { FormUtils } from "../../kit/FormUtils";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { CardToIcon } from "../../theme/CardToIcon";
import { StyleSheet } from "../../theme/StyleSheet";
import { styles as shared } from "../styles";

const brands = ["visa", "mastercard", "amex", "mada"] as const;

const groupInFours = (previous: string, typed: string) =>
  FormUtils.addCharacterAtPositions(4, " ", previous, typed);
const splitDate = (previous: string, typed: string) =>
  FormUtils.addCharacterAtPositions(2, "/", previous, typed);

export function CardFields() {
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
      <FormTextInput
        id="card"
        label={I18n.t("enter_card_number")}
        placeholder={I18n.t("card_placeholder")}
        keyboardType="number-pad"
        autoComplete="cc-number"
        autoFocus
        maxLength={24}
        normalize={groupInFours}
      />
      <View style={styles.pair}>
        <FormTextInput
          id="expiry"
          label={I18n.t("expiry")}
          placeholder={I18n.t("expiry_date_placeholder")}
          keyboardType="number-pad"
          autoComplete="cc-exp"
          maxLength={5}
          normalize={splitDate}
          containerStyle={shared.grow}
        />
        <FormTextInput
          id="cvv"
          label={I18n.t("cvv")}
          placeholder={I18n.t("cvv_placeholder")}
          keyboardType="number-pad"
          autoComplete="off"
          maxLength={4}
          secureTextEntry
          containerStyle={shared.grow}
        />
      </View>
      <FormCheckbox
        id="rememberCard"
        label={I18n.t("remember_payment_card_title")}
        subText={I18n.t("remember_payment_card_description")}
      />
      <FormSubmitButton title={I18n.t("add_my_card")} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { maxHeight: "0.7 * $screenHeight" },
  content: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15", gap: 14 },
  brands: { flexDirection: "row", alignItems: "center", gap: 8 },
  brand: { width: 32, height: 20 },
  pair: { flexDirection: "row", gap: 12 },
});
