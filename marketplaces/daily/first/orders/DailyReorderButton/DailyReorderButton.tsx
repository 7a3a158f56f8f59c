import { I18n } from "../../../../../src/i18n/I18n";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { ReorderButton, type ReorderButtonProps } from "../../../ReorderButton";
import { reorder } from "./reorder";

interface Props extends Pick<ReorderButtonProps, "icon" | "style" | "textStyle" | "loaderColor"> {
  orderNumber: string;
  /** The cart holds the order's products. */
  onSuccess?: () => void;
}

/** Puts all that was in an order into the cart again. */
export const DailyReorderButton = ({ orderNumber, onSuccess, icon, ...look }: Props) => (
  <ReorderButton
    {...look}
    title={I18n.t("reorder")}
    icon={typeof icon === "function" ? icon : ThemeManager.icons.dailyReorder}
    reorder={async (isHere) => {
      if ((await reorder(orderNumber)) && isHere()) onSuccess?.();
    }}
  />
);
