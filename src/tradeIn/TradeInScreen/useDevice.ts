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

/** For so many milliseconds nothing is taken back: the second tap on a choice falls on the row that would do so. */
const UNTIL_EDIT = 400;

/** Which old device it is: its brand, its model, then one thing after the other. */
export function useDevice() {
  const [choice, setChoice] = useState<DeviceChoice>(noDevice);
  const [isLoading, setLoading] = useState(false);
  const isAsking = useRef(false);
  const chosenAt = useRef(0);
  const isHere = useIsHere();

  const choose = (change: (last: DeviceChoice) => DeviceChoice) => {
    chosenAt.current = Date.now();
    setChoice(change);
  };
  const takeBack = (change: (last: DeviceChoice) => DeviceChoice) => {
    if (Date.now() - chosenAt.current > UNTIL_EDIT) setChoice(change);
  };

  /** One question at a time: what is chosen meanwhile would be overtaken. */
  const ask = async (change: () => Promise<(last: DeviceChoice) => DeviceChoice>) => {
    if (isAsking.current) return;
    isAsking.current = true;
    setLoading(true);
    try {
      choose(await change());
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
    selectValue: (index: number, value: string) => choose((last) => withValue(last, index, value)),
    clearSelectedAttributes: (index: number) => takeBack((last) => withoutValue(last, index)),
    clearModel: () => takeBack(withoutModel),
    clearBrand: () => takeBack(() => noDevice),
  };
}
