/*
 * Lets the customer compose an order of gift cards within a React Final Form. Each input is tied
 * by its id to one key of the form's values, so the form is the one place where they are held, and
 * the validation reads them there together with the catalog. The footer multiplies quantity and
 * amount, so 3 cards of 50 show 150, and its button is disabled while there are errors. The
 * starting values are kept in state because React Final Form would set its fields back if it were
 * given different ones later.
 */
import { useState } from "react";
import { Form } from "react-final-form";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FormQuantityTicker } from "../../kit/FormQuantityTicker";
import { Image } from "../../kit/Image";
import { Price } from "../../kit/Price";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { CustomerState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { GiftCardCatalog, GiftCardCategory } from "../GiftCardData";
import { GiftCardsFormAmountInput } from "../GiftCardsFormAmountInput";
import { GiftCardsFormThemeSelector } from "../GiftCardsFormThemeSelector";
import { Receiver } from "./Receiver";
import { styles } from "./styles";
import { type GiftCardFormValues, validate } from "./validate";

export interface GiftCardsOrderPlacementFormProps {
  navigator: ScreenNavigator;
  customer: { status: CustomerState; firstName?: string; lastName?: string; email?: string };
  /** As it stands beside the amounts. */
  currencyName: string;
  /**
   * Read at each render for the amounts on offer, the limits that the validation checks and the
   * highest quantity. A newer catalog changes these at once, while the values already in the form
   * stay.
   */
  catalog: GiftCardCatalog;
  /**
   * Its designs are the ones on offer. Only the category given at mount also decides which design
   * is selected at the start.
   */
  selectedCategory: GiftCardCategory;
  /** Gets only values that are whole. */
  onSubmitForm: (values: Required<GiftCardFormValues>) => void;
}

/** Composes an order: the design, the value, how many, and for whom. */
export function GiftCardsOrderPlacementForm(props: GiftCardsOrderPlacementFormProps) {
  // Submitting casts the values to a complete set, which rests on two things: the validation stops
  // an order without a design or with an amount that isn't above zero, and the starting values
  // supply the quantity and both flags. A field added to the form's values needs one of the two as
  // well.
  const { navigator, customer, currencyName, catalog, selectedCategory, onSubmitForm } = props;
  // The first design and the first amount become the starting values. If a list is empty, its
  // value starts undefined: a missing design is reported as an error, and a missing amount counts
  // as 0, which is an error too. The button then stays disabled until the gap is filled.
  const themes = present(selectedCategory.theme_list);
  const amounts = present(catalog.amounts?.data);
  // Later changes of the catalog leave alone what the customer has filled in.
  const [initialValues] = useState<GiftCardFormValues>({
    selectedTheme: themes[0],
    forSelf: false,
    amountCustomized: false,
    giftCardAmount: amounts[0],
    qty: 1,
    receiverName: "",
    receiverEmail: "",
  });
  return (
    <Form<GiftCardFormValues>
      initialValues={initialValues}
      validate={(values) => validate(values, catalog)}
      onSubmit={(values) => onSubmitForm(values as Required<GiftCardFormValues>)}
    >
      {({ handleSubmit, hasValidationErrors, values: { qty = 1, giftCardAmount = 0 } }) => (
        <View style={styles.form}>
          <ScrollView
            isKeyboardAware
            offsetHeader="none"
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            <GiftCardsFormThemeSelector id="selectedTheme" themeList={themes} />
            <View style={styles.explanation}>
              <Text allowFontScaling accessibilityRole="header" style={styles.explanationTitle}>
                {I18n.t("gc_gift_a_friend_title")}
              </Text>
              <Text allowFontScaling style={styles.grey}>
                {I18n.t("gc_gift_a_friend_desc")}
              </Text>
            </View>
            <GiftCardsFormAmountInput
              id="giftCardAmount"
              amountCustomizedId="amountCustomized"
              amountOptions={amounts}
              currencyCode={currencyName}
            />
            <FormQuantityTicker id="qty" maxQuantity={catalog.max_quantity} />
            <Receiver navigator={navigator} customer={customer} />
            <View style={styles.note}>
              <Image source={ThemeManager.icons.infoBlueLarge()} style={styles.noteIcon} />
              <Text allowFontScaling style={styles.noteText}>
                {I18n.t("gc_validity_info")}
              </Text>
            </View>
          </ScrollView>
          <View style={styles.footer}>
            <View style={styles.summary}>
              <Text style={styles.count}>
                {qty === 1
                  ? I18n.t("gc_gift_cards_single_amount")
                  : I18n.t("gc_gift_cards_multiple_amount", { qty })}
              </Text>
              <Price price={qty * giftCardAmount} style={styles.total} />
            </View>
            <PrimaryButton
              title={I18n.t("gc_proceed_cta").toUpperCase()}
              onPress={() => void handleSubmit()}
              disabled={hasValidationErrors}
            />
          </View>
        </View>
      )}
    </Form>
  );
}
