import { useRef, useState } from "react";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useIsHere } from "../../utils/useIsHere";
import { withoutNulls } from "../../utils/withoutNulls";
import type { TradeInChoice } from "../TradeInData";
import { TradeInService } from "../TradeInService";
import {
  type DeviceChoice,
  noDevice,
  withBrand,
  withModel,
  withoutModel,
  withoutValue,
  withValue,
} from "./deviceChoice";

/** Which old device it is: its brand, its model, then one thing after the other. */
export function useDevice() {
  const [choice, setChoice] = useState<DeviceChoice>(noDevice);
  const [isLoading, setLoading] = useState(false);
  const isAsking = useRef(false);
  const isHere = useIsHere();

  /** One question at a time: what is chosen meanwhile would be overtaken. */
  const ask = async (change: () => Promise<(last: DeviceChoice) => DeviceChoice>) => {
    if (isAsking.current) return;
    isAsking.current = true;
    setLoading(true);
    try {
      setChoice(await change());
    } catch (failure) {
      if (isHere()) showGenericError(getDefaultApiError(failure));
    }
    isAsking.current = false;
    setLoading(false);
  };
  const getModels = (brand: TradeInChoice) =>
    ask(async () => {
      const { models = [] } = withoutNulls((await TradeInService.getModels(brand.id)).data);
      return () => withBrand(brand, models);
    });
  const getAttributes = (model: TradeInChoice) =>
    ask(async () => {
      const answer = withoutNulls((await TradeInService.getAttributes(model.id)).data);
      return (last) => withModel(last, model, answer);
    });

  return {
    choice,
    isLoading,
    getModels,
    getAttributes,
    selectValue: (index: number, value: string) => setChoice((last) => withValue(last, index, value)),
    clearSelectedAttributes: (index: number) => setChoice((last) => withoutValue(last, index)),
    clearModel: () => setChoice(withoutModel),
    clearBrand: () => setChoice(noDevice),
  };
}
