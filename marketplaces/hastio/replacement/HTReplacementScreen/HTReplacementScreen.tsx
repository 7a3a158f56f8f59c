/*
 * Lets the customer answer the changes to an order and sends the answers together.
 * `useHTOrderDetails` brings the order, `useAnswers` pairs its changes with what was chosen, and
 * each `HTReplacementItem` writes its choice back there. Submitting asks once more in an overlay,
 * then goes back if the answers were taken or loads the order again if not. When the time runs out
 * the order is loaded again too. An order that no longer waits for approval leads away from the
 * screen, whichever way that became known.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { ScrollView, View } from "react-native";
import { OfCustomer } from "../../../../src/account/OfCustomer";
import { useOwner } from "../../../../src/account/useOwner";
import { I18n } from "../../../../src/i18n/I18n";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { closeModals } from "../../../../src/navigation/closeModals";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { HTAccountHeader } from "../../account/HTAccountHeader";
import { HTBasketList } from "../../basket/HTBasketList";
import { HTOrderProductStatusCode, OrderStatus } from "../../codes";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { HTLoader } from "../../kit/HTLoader";
import { HTScreenActionBtn } from "../../kit/HTScreenActionBtn";
import { showFeedBack } from "../../kit/showFeedBack";
import { htNavigation } from "../../navigation/htNavigation";
import { AwaitedOrder } from "../../orders/AwaitedOrder";
import { HTReviewChangesWidget } from "../../orders/HTReviewChangesWidget";
import { useHTOrderDetails } from "../../orders/useHTOrderDetails";
import { HTColors, HTSpacing } from "../../theme/tokens";
import { HTConfirmationOverlay } from "../HTConfirmationOverlay";
import { HTReplacementItem } from "../HTReplacementItem";
import { useAnswers } from "../useAnswers";
import { useTimeUp } from "../useTimeUp";

export interface HTReplacementScreenProps extends ScreenProps {
  orderNr?: string;
}

/** The store has less than was ordered: the customer decides about each change, and answers all of them at once. */
export const HTReplacementScreen: ScreenComponent = (props: HTReplacementScreenProps) => (
  <Changes key={useOwner()?.id} {...props} />
);

/**
 * The owner's id is the key of this component, so a change of customer mounts it anew, and neither
 * answers nor `wasOpen` pass from one customer to the next.
 */
function Changes({ navigator, orderNr = "" }: HTReplacementScreenProps) {
  const { orderDetails, isLoading, adjustmentResponse, refetchData } = useHTOrderDetails(orderNr, navigator);
  const { changes, answers, saveProductAdjustments } = useAnswers(orderDetails);
  const screens = htNavigation(navigator);

  // The first change's time serves for the whole order, both for the countdown in the header and
  // for loading again.
  const expiredAt = changes[0]?.request.expiredAt;
  useTimeUp(expiredAt, refetchData);

  // Has three outcomes: undefined as long as there is no order, false while it waits for approval,
  // and true in any other status. The effect below needs undefined and false kept apart.
  const isOver = orderDetails && orderDetails.orderStatusCode !== OrderStatus.PENDING_CX_APPROVAL;
  // Remembers that the changes could be answered at some point. An order that is already over when
  // it first arrives leads home without a message; one that ends while it is open gets the
  // message.
  const wasOpen = useRef(false);
  // As an effect event it reads the navigator of the latest render, without being a dependency
  // that makes the effect run again.
  const leave = useEffectEvent(() => {
    screens.goToHome();
    // It may have been opened from an order's tracking.
    void closeModals();
    if (wasOpen.current)
      showFeedBack(navigator, I18n.t("ht_replacement_over_hint"), I18n.t("ht_replacement_over"));
  });
  // Going from undefined to false to true sets `wasOpen` in the second step, so `leave` finds it
  // set in the third. Going straight from undefined to true finds it unset.
  useEffect(() => {
    if (isOver) leave();
    wasOpen.current ||= isOver === false;
  }, [isOver]);

  // The header stands outside `OfCustomer` and is the same for loading, waiting and answering, so
  // the title stays in place. The timer shows only if there are changes.
  const renderScreen = (content: ReactNode) => (
    <ScreenView offsetHeader="statusbar" style={styles.screen}>
      <HTAccountHeader
        navigator={navigator}
        title={I18n.t("ht_replacement_title")}
        showTimer={changes.length > 0}
        expiredAt={expiredAt}
      />
      <OfCustomer navigator={navigator}>{content}</OfCustomer>
    </ScreenView>
  );
  // All hooks have to stand above this return. The answers live in this component and not in the
  // list, so they outlast a time in which the loader takes the list's place. When the order is
  // over, the loader fills the screen until `leave` has taken the customer away.
  if (isLoading || !orderDetails || isOver) {
    return renderScreen(
      orderDetails ? (
        <HTLoader />
      ) : (
        <AwaitedOrder {...{ orderNr, navigator, isLoading }} loadAgain={refetchData} />
      ),
    );
  }

  // The confirmation overlay awaits this, so it stays until the customer has gone back or the
  // order is here again. A failed attempt keeps the answers; `useAnswers` then leaves out those
  // whose adjustment code has changed.
  const submit = async () => {
    if (await adjustmentResponse({ orderNr, adjustmentResponses: answers })) screens.goBack();
    // The store may have gone on without an answer, or have got this one.
    else await refetchData();
  };
  // The overlay gets the `submit` of the render in which the button was pressed, and with it the
  // answers as they were then.
  const askToSubmit = () =>
    screens.showOverlay(
      <HTConfirmationOverlay
        iconName="replacment"
        title={I18n.t("ht_replacement_replacemt_confirmation")}
        msg={I18n.t("ht_replacement_replacemt_confirmation_sub_msg")}
        actionTitle={I18n.t("ht_replacement_okay")}
        hideCancelButton
        action={submit}
      />,
    );

  const isCancelled = ({ statusCode }: { statusCode?: string }) =>
    statusCode === HTOrderProductStatusCode.CANCELED;
  const { currencyCode } = orderDetails;
  const products = present(orderDetails.products);
  const cancelled = products.filter(isCancelled);
  // Compares the objects themselves, which works because `useAnswers` passes on the products of
  // this same order uncopied. With milk under change, tea cancelled and rice untouched, only rice
  // is left here.
  const confirmed = products.filter(
    (product) => !isCancelled(product) && !changes.some((change) => change.product === product),
  );
  // `answers` holds only those given to current changes, at most one each, so equal lengths mean
  // that everything is decided. With two of three answered, 2 < 3 keeps the button disabled.
  return renderScreen(
    <>
      <ScrollView style={styles.content}>
        <HTReviewChangesWidget changesNr={changes.length} />
        {changes.map(({ product, request, answer }) => (
          <HTReplacementItem
            key={product.productCode}
            product={product}
            adjustmentRequest={request}
            answer={answer}
            saveProductAdjustments={saveProductAdjustments}
            currencyCode={currencyCode}
            navigator={navigator}
          />
        ))}
        <HTComponentDivider />
        {confirmed.length > 0 ? (
          <HTBasketList
            products={confirmed}
            headerTitle={I18n.t("ht_order_details_confirmed")}
            currencyCode={currencyCode}
            navigator={navigator}
            hideActions
          />
        ) : null}
        {cancelled.length > 0 ? (
          <HTBasketList
            products={cancelled}
            headerTitle={I18n.t("ht_order_details_cancelld")}
            currencyCode={currencyCode}
            navigator={navigator}
            hideActions
            hideCount
          />
        ) : null}
      </ScrollView>
      <View style={styles.footer}>
        <HTScreenActionBtn
          title={I18n.t("ht_replacement_order_submit")}
          isDisabled={answers.length < changes.length}
          action={askToSubmit}
        />
      </View>
    </>,
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: HTColors.white },
  content: { flex: 1 },
  footer: {
    paddingHorizontal: HTSpacing.level8,
    paddingTop: HTSpacing.level6,
    paddingBottom: `${HTSpacing.level6} + $safeAreaBottomSpacing`,
    borderTopWidth: 1,
    borderTopColor: HTColors.backgroundCanvas,
    backgroundColor: HTColors.white,
  },
});
