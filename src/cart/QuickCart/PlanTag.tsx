import { DigitalAttachTag } from "../../product/blocks/DigitalAttachTag";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import type { QuickCartProps } from "./QuickCart";

type Props = Pick<QuickCartProps, "product" | "offerCode" | "navigator" | "onApplyAttachments"> & {
  onAddPlanPress?: () => void;
};

/** The plan that the cart's line has, or the way to add one. */
export function PlanTag({ product, offerCode, navigator, onApplyAttachments, onAddPlanPress }: Props) {
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  const cartAttachments = useAppSelector(
    ({ cart }) => present(cart.items).find((item) => item.offerCode === offerCode)?.attachments,
  );
  return (
    <DigitalAttachTag
      productAttachments={product?.attachments}
      offerCode={offerCode}
      currencyName={currencyName}
      navigator={navigator}
      cartAttachments={cartAttachments}
      onApplyAttachments={(selected) => onApplyAttachments?.(selected)}
      onAddPlanPress={onAddPlanPress}
    />
  );
}
