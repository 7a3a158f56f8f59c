import type { TradeInAsset, TradeInAttributes, TradeInChoice } from "../TradeInData";

export interface SelectedAttribute {
  id: string;
  value: string;
}

/** The old device, as far as the customer has named it. */
export interface DeviceChoice {
  models: readonly TradeInChoice[];
  attributes: readonly TradeInChoice[];
  assets: readonly TradeInAsset[];
  selectedBrand?: TradeInChoice;
  selectedModel?: TradeInChoice;
  /** One for each attribute that was asked, in their order. */
  selectedAttributes: readonly SelectedAttribute[];
  /** The attribute that is being asked. */
  currentAttributeIndex: number;
  selectedAssetId: string;
}

const noModel = {
  selectedModel: undefined,
  attributes: [],
  assets: [],
  selectedAttributes: [],
  currentAttributeIndex: -1,
  selectedAssetId: "",
};

export const noDevice: DeviceChoice = { ...noModel, models: [] };

/** The devices that have all of these values. */
export const filterAssets = (
  assets: readonly TradeInAsset[],
  selected: readonly SelectedAttribute[],
): readonly TradeInAsset[] =>
  assets.filter((asset) => selected.every(({ id, value }) => asset[id] === value));

/** What there is to choose from for an attribute, once those before it are chosen. */
export function offeredValues(
  { assets, attributes, selectedAttributes }: DeviceChoice,
  index: number,
): string[] {
  const { id } = attributes[index] ?? {};
  if (!id) return [];
  const values = filterAssets(assets, selectedAttributes.slice(0, index)).map((asset) => asset[id]);
  return [...new Set(values.filter((value): value is string => Boolean(value)))];
}

export const withBrand = (selectedBrand: TradeInChoice, models: readonly TradeInChoice[]): DeviceChoice => ({
  ...noDevice,
  models,
  selectedBrand,
});

export const withModel = (
  choice: DeviceChoice,
  selectedModel: TradeInChoice,
  { attributes = [], assets = [] }: TradeInAttributes,
): DeviceChoice => ({ ...choice, ...noModel, selectedModel, attributes, assets, currentAttributeIndex: 0 });

/** Answers the attribute at this position; a second tap comes when the next one is being asked, and does nothing. */
export function withValue(choice: DeviceChoice, index: number, value: string): DeviceChoice {
  const { attributes, assets, currentAttributeIndex } = choice;
  const { id } = attributes[index] ?? {};
  if (!id || index !== currentAttributeIndex) return choice;
  const selectedAttributes = [...choice.selectedAttributes, { id, value }];
  const isLast = index === attributes.length - 1;
  return {
    ...choice,
    selectedAttributes,
    currentAttributeIndex: index + 1,
    selectedAssetId: isLast ? (filterAssets(assets, selectedAttributes)[0]?.id ?? "") : "",
  };
}

/** Takes back the value at this position, and all after it. */
export const withoutValue = (choice: DeviceChoice, index: number): DeviceChoice => ({
  ...choice,
  selectedAttributes: choice.selectedAttributes.slice(0, index),
  currentAttributeIndex: index,
  selectedAssetId: "",
});

export const withoutModel = (choice: DeviceChoice): DeviceChoice => ({ ...choice, ...noModel });
