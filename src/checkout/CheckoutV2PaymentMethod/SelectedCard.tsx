/*
 * Shows the paying card as one wrapping line of tick, brand picture, masked number and a button to
 * change it, with the instalment plans of the same card below. It keeps nothing itself: the typed
 * code lives with the parent and comes back through props, and plan changes pass straight through
 * to InstalmentPlans.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { CvvInput } from "../../payment/CvvInput";
import { getPaymentMethodData } from "../../payment/getPaymentMethodData";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import type { SessionCard } from "../CheckoutSessionData";
import type { EditSession } from "../SessionEdits";
import { styles as shared } from "../styles";
import { InstalmentPlans } from "./InstalmentPlans";

interface Props {
  card: SessionCard;
  /** Absent where the bank asks for none. */
  cvv: string | undefined;
  /**
   * Gets what is typed; the parent has to pass it back as cvv, or the field won't show it. An
   * empty string still draws the field, as only undefined hides it.
   */
  onUpdateCvv: (cvv: string) => void;
  onChangeCard: () => void;
  onEdit: EditSession;
}

/** The card that pays, its code where the bank wants it, and its bank's instalments. */
export function SelectedCard({ card, cvv, onUpdateCvv, onChangeCard, onEdit }: Props) {
  // The type is put in upper case for the lookup, while CvvInput gets it as it came. The fallback
  // uses ||, so an empty mask also gives way to ccMasked.
  const { image, number } = getPaymentMethodData(card.type?.toUpperCase(), card.mask || card.ccMasked);
  return (
    <View style={styles.area}>
      <View style={styles.line}>
        <Image source={ThemeManager.icons.selectedCardTick()} style={styles.tick} />
        <Image source={image()} resizeMode="contain" style={styles.brand} />
        <Text style={shared.text}>{leftToRight(`**** ${number}`)}</Text>
        <Button title={I18n.t("checkout_change_card")} onPress={onChangeCard} textStyle={shared.link} />
        {cvv === undefined ? null : (
          <CvvInput
            value={cvv}
            onChange={onUpdateCvv}
            brand={card.type}
            placeholder={I18n.t("cvv")}
            style={styles.cvv}
          />
        )}
      </View>
      <InstalmentPlans card={card} onEdit={onEdit} />
    </View>
  );
}

/**
 * The automatic start margin on cvv pushes the field to the far end of its line, also after the
 * line has wrapped.
 */
const styles = StyleSheet.create({
  area: { gap: 8, paddingBottom: 8 },
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8, paddingStart: 30 },
  tick: { width: 16, height: 16 },
  brand: { width: 32, height: 20 },
  cvv: {
    width: 76,
    height: 44,
    marginStart: "auto",
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey2",
    textAlign: "center",
  },
});
