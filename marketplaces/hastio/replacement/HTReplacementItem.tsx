/*
 * Shows one proposed change to an ordered product and turns the customer's choice into an answer.
 * The kind of adjustment decides what can be chosen: an exchange offers alternative products, an
 * edit offers to accept the new quantity, and every kind can be rejected. No choice is stored
 * here: it goes up through `saveProductAdjustments` and comes back as `answer`, from which the tag
 * and the selected marks are derived.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { present } from "../../../src/utils/present";
import type { HTProductData } from "../catalog/HTProductData";
import { AdjustmentType, HTListModuleCardType } from "../codes";
import { HTListModule } from "../home/HTListModule";
import { HTComponentDivider } from "../kit/HTComponentDivider";
import { HTTag } from "../kit/HTTag";
import type { HTAdjustmentRequest, HTAdjustmentResponse } from "../orders/HTOrderData";
import { HTSpacing } from "../theme/tokens";
import { HTProductInfoHeader } from "./HTProductInfoHeader";
import { HTReplacementOption } from "./HTReplacementOption";
import { HTReplacementQtyChangeTag } from "./HTReplacementQtyChangeTag";

interface HTReplacementItemProps {
  product: HTProductData;
  adjustmentRequest: HTAdjustmentRequest;
  /** What the customer has said so far. */
  answer?: HTAdjustmentResponse;
  saveProductAdjustments: (productCode: string, answer: HTAdjustmentResponse) => void;
  navigator: ScreenNavigator;
  /** Of the order. */
  currencyCode?: string;
}

/** The name of the tag that says how a change stands. */
function reviewStatusOf(adjustmentType: string, answer?: HTAdjustmentResponse): string {
  const isEdit = adjustmentType === AdjustmentType.Edit;
  // A rejection comes first because it reads the same for each kind of change. Past this line an
  // answer, if there is one, is an approval.
  if (answer && !answer.isApproved) return "removed";
  if (isEdit) return answer ? "changeAccepted" : "approveQty";
  // An exchange without an answer gives "choose", and with an approved one "replaced". A kind that
  // is neither edit nor exchange, such as "cancel", stays at "choose" until it is rejected.
  return adjustmentType === AdjustmentType.EXCHANGE && answer ? "replaced" : "choose";
}

/** A change that the store proposes, and what the customer makes of it. */
export function HTReplacementItem(props: HTReplacementItemProps) {
  const { product, adjustmentRequest, answer, saveProductAdjustments, navigator, currencyCode } = props;
  // Details may be missing, as for a change that only takes a product away. The empty default lets
  // the reads of `alternatives` and `qty` below go on without a check.
  const { adjustmentCode, adjustmentType, adjustmentDetails = {} } = adjustmentRequest;
  const isEdit = adjustmentType === AdjustmentType.Edit;
  const alternatives = present(adjustmentDetails.alternatives);

  // Builds a whole new answer each time, so rejecting after picking an alternative leaves no
  // product code behind. The adjustment code goes along because `useAnswers` compares it with the
  // current request. Without a selected product the key is left out altogether.
  const say = (isApproved: boolean, selectedProductCode?: string) =>
    saveProductAdjustments(product.productCode, {
      isApproved,
      adjustmentCode,
      adjustmentType,
      ...(selectedProductCode && { selectedProductCode }),
    });
  // The cards and the options sit in one radio group because they exclude each other. Its label
  // joins title and product name, as in "Review changes: milk"; without a name the title stands
  // alone, with no colon.
  return (
    <>
      <View style={styles.section}>
        <HTProductInfoHeader product={product} currencyCode={currencyCode} />
        <View style={styles.status}>
          <HTTag type="review-order-status" reviewStatus={reviewStatusOf(adjustmentType, answer)} />
          {isEdit ? (
            <HTReplacementQtyChangeTag prevQty={product.qty ?? 0} newQty={adjustmentDetails.qty ?? 0} />
          ) : null}
        </View>
      </View>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={[I18n.t("ht_replacement_title"), product.name].filter(Boolean).join(": ")}
      >
        {adjustmentType === AdjustmentType.EXCHANGE ? (
          <HTListModule
            type={HTListModuleCardType.ProductCardSelectable}
            data={{ products: alternatives }}
            navigator={navigator}
            horizontal
            currencyCode={currencyCode}
            showQty
            selectedProduct={alternatives.find(
              ({ productCode }) => productCode === answer?.selectedProductCode,
            )}
            onProductSelect={({ productCode }) => say(true, productCode)}
          />
        ) : null}
        <View style={styles.section}>
          {isEdit ? (
            <HTReplacementOption
              type="accept"
              isSelected={answer?.isApproved === true}
              onPress={() => say(true)}
            />
          ) : null}
          <HTReplacementOption
            type="reject"
            isSelected={answer?.isApproved === false}
            onPress={() => say(false)}
          />
        </View>
      </View>
      <HTComponentDivider />
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: HTSpacing.level5, padding: HTSpacing.level8 },
  status: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
