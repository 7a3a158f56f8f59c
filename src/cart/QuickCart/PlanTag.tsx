/*
 * Connects the tag for plans with the store. The plans to choose from come from the product, while
 * the chosen one is read from the cart, so the tag follows the cart without being told of a
 * change.
 */
import { View } from "react-native";
import { DigitalAttachTag } from "../../product/blocks/DigitalAttachTag";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import type { QuickCartProps } from "./QuickCart";
import { styles } from "./styles";

type Props = Pick<QuickCartProps, "product" | "offerCode" | "navigator" | "onApplyAttachments"> & {
  onAddPlanPress?: () => void;
};

/** The plan that the cart's line has, or the way to add one. */
export function PlanTag({ product, offerCode, navigator, onApplyAttachments, onAddPlanPress }: Props) {
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  // The first line with this offer code counts. If there is none, the result is undefined and the
  // tag gets no chosen plan.
  const cartAttachments = useAppSelector(
    ({ cart }) => present(cart.items).find((item) => item.offerCode === offerCode)?.attachments,
  );
  return (
    <View style={styles.tag}>
      <DigitalAttachTag
        productAttachments={product?.attachments}
        offerCode={offerCode}
        currencyName={currencyName}
        navigator={navigator}
        cartAttachments={cartAttachments}
        onApplyAttachments={(selected) => onApplyAttachments?.(selected)}
        onAddPlanPress={onAddPlanPress}
      />
    </View>
  );
}
