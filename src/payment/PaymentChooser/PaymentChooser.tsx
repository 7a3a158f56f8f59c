import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { RadioRow } from "../../kit/RadioRow";
import type { PictureSource } from "../../theme/Icons";
import { StyleSheet } from "../../theme/StyleSheet";
import { getPaymentMethodData } from "../getPaymentMethodData";
import { PaymentCredits, type PaymentCreditsProps } from "./PaymentCredits";

/** A way to pay that a shop offers. */
export interface OfferedMethod {
  /** One of `PaymentMethods`. */
  code: string;
  title: string | undefined;
  /** Beneath the title, such as a fee or why it can't be chosen now. */
  note?: ReactNode;
  /** Beneath the row, where its links can be pressed. */
  message?: ReactNode;
  /** In place of the picture that belongs to the code. */
  icon?: () => PictureSource;
  isDisabled?: boolean;
  /** Chosen, it still lacks something: another press asks for it. */
  isIncomplete?: boolean;
  /** Stands beneath the chosen method: the customer's cards, or what else there is to choose. */
  renderDetails?: () => ReactNode;
}

export interface PaymentChooserProps {
  /** In the order in which they are shown. */
  methods: readonly OfferedMethod[];
  /** The code of the chosen one. */
  chosen: string | null | undefined;
  onChoose: (code: string) => void;
  /** The choice is on its way to the server. */
  isLoading?: boolean;
  /** Nothing can be chosen for now. */
  isBusy?: boolean;
  /** What the shop owes the customer, which pays all or a part. */
  credits?: Omit<PaymentCreditsProps, "isBusy">;
}

/** How the customer pays: by one of the ways on offer, and by credits as far as they go. */
export function PaymentChooser(props: PaymentChooserProps) {
  const { methods, chosen, onChoose, isLoading = false, isBusy = false, credits } = props;
  return (
    <View>
      <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("payment_method")}>
        {methods.map((method, index) => {
          const { code, title, note, message, icon, isDisabled, isIncomplete, renderDetails } = method;
          const isChosen = code === chosen;
          return (
            <View key={code} style={index > 0 && styles.divided}>
              <RadioRow
                testID={`payment_method_${code}_${isChosen}`}
                title={title}
                titleStyle={styles.title}
                note={note}
                isSelected={isChosen}
                isLoading={isChosen && isLoading}
                disabled={isBusy || isDisabled}
                onPress={isChosen && !isIncomplete ? undefined : () => onChoose(code)}
                style={[styles.row, isDisabled && styles.dimmed]}
              >
                <Image
                  source={(icon ?? getPaymentMethodData(code).image)()}
                  resizeMode="contain"
                  style={styles.icon}
                />
              </RadioRow>
              {message ? <View style={[styles.message, isDisabled && styles.dimmed]}>{message}</View> : null}
              {isChosen ? renderDetails?.() : null}
            </View>
          );
        })}
      </View>
      {credits ? (
        <View style={methods.length > 0 && styles.divided}>
          <PaymentCredits {...credits} isBusy={isBusy} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  divided: { borderTopWidth: 1, borderColor: "$borderColor" },
  row: { minHeight: 56, paddingVertical: 8 },
  dimmed: { opacity: 0.4 },
  /** In line with the title. */
  message: { marginTop: -8, marginBottom: 8, marginStart: 32 },
  title: { fontSize: 15 },
  icon: { width: 40, height: 24 },
});
