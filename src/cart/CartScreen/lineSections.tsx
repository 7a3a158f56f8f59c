import { I18n } from "../../i18n/I18n";
import { type CompoundSection, section } from "../../kit/CompoundFlatList";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { CustomerState } from "../../store/states";
import { BundleItem } from "../BundleItem";
import type { CartItemData } from "../CartData";
import { CartItem } from "../CartItem";
import { styles } from "./styles";

const parentContext = { plx: "page_cart", canonicalUrl: "/cart" };

interface Lines {
  items: readonly CartItemData[];
  isSavedCart: boolean;
  navigator: ScreenNavigator;
  customerStatus: CustomerState;
}

/** A row of its own, whatever stands above it. */
export const single = (
  key: string,
  renderItem: NonNullable<CompoundSection["renderItem"]>,
): CompoundSection => section({ keyExtractor: () => key, renderItem });

/** A row for each line. It keeps its place and its state while others come and go. */
export const lineSection = ({ items, ...line }: Lines): CompoundSection =>
  section<CartItemData>({
    data: items,
    keyExtractor: ({ offerCode, bundleCode }) =>
      `${line.isSavedCart ? "saved" : "line"} ${bundleCode ?? offerCode}`,
    renderItem: (item) =>
      item.kind === "bundle" ? (
        <BundleItem {...line} parentContext={parentContext} bundle={item} showCartButtons isClickable />
      ) : (
        <CartItem {...line} parentContext={parentContext} item={item} />
      ),
  });

/** What is saved for later, under a title of its own. */
export const savedSections = (lines: Omit<Lines, "isSavedCart">): CompoundSection[] =>
  lines.items.length === 0
    ? []
    : [
        single("saved", () => (
          <Text style={styles.savedTitle} accessibilityRole="header">
            {I18n.t("cart_saved_items")}
          </Text>
        )),
        lineSection({ ...lines, isSavedCart: true }),
      ];
