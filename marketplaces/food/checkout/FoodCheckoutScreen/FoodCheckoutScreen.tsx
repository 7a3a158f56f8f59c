import { useEffect, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { I18n } from "../../../../src/i18n/I18n";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { FoodCheckout, type FoodCheckoutVisit } from "../FoodCheckout";
import { useCheckoutState } from "../useCheckoutState";
import { parts } from "./parts";

export type FoodCheckoutScreenProps = ScreenProps & FoodCheckoutVisit;

/** From a restaurant's basket to an order. */
export const FoodCheckoutScreen: ScreenComponent<FoodCheckoutVisit> = (props: FoodCheckoutScreenProps) => {
  const [checkout] = useState(() => new FoodCheckout(props.navigator, props));
  const { screenState, error } = useCheckoutState(checkout);
  useEffect(() => {
    checkout.getCheckoutSessionRequest().catch(() => undefined);
  }, [checkout]);

  return (
    <FeedbackView state={screenState} errorView={{ message: getDefaultApiError(error) }}>
      {() => (
        <CompoundFlatList
          isKeyboardAware
          keyboardShouldPersistTaps="handled"
          compoundData={[section({ data: parts, renderItem: (Part) => <Part checkout={checkout} /> })]}
        />
      )}
    </FeedbackView>
  );
};
FoodCheckoutScreen.options = () => ({ topBar: { title: { text: I18n.t("food_checkout") } } });
