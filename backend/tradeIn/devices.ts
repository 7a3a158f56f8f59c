import type { TradeInAsset, TradeInChoice } from "../../src/tradeIn/TradeInData";
import type { Language, Words } from "../words";

/** What each model was worth as new, in dirhams. */
interface Model {
  id: string;
  name: string;
  worth: number;
  storages: readonly number[];
}

const lines: readonly [name: string, worth: number, storages: readonly number[]][] = [
  ["One", 900, [64, 128]],
  ["One Pro", 1400, [128, 256]],
  ["Two", 1250, [128, 256]],
  ["Two Pro", 1900, [256, 512]],
  ["Fold", 2600, [256, 512]],
];

/** What is paid for one that is like new but a few years old. */
const paidFor = (worth: number, storage: number) => Math.round((worth * 0.18 + storage * 0.05) / 10) * 10;

/** More than this nobody gets, in dirhams. */
export const mostPaid = Math.max(
  ...lines.map(([, worth, storages]) => paidFor(worth, Math.max(...storages))),
);

const named: readonly [id: string, en: string, ar: string][] = [
  ["velqor", "Velqor", "فيلكور"],
  ["numbrio", "Numbrio", "نومبريو"],
  ["pixoryn", "Pixoryn", "بيكسورين"],
  ["tavrix", "Tavrix", "تافريكس"],
  ["lumodra", "Lumodra", "لومودرا"],
  ["zentavo", "Zentavo", "زينتافو"],
  ["orvexa", "Orvexa", "أورفيكسا"],
  ["tellaru", "Tellaru", "تيلارو"],
  ["kuvienne", "Kuvienne", "كوفيين"],
  ["nimbeqo", "Nimbeqo", "نيمبيكو"],
  ["halcyrio", "Halcyrio", "هالسيريو"],
  ["brontiq", "Brontiq", "برونتيك"],
];

const colours: readonly Words[] = [
  { en: "Black", ar: "أسود" },
  { en: "Silver", ar: "فضي" },
  { en: "Blue", ar: "أزرق" },
];

export const brandsIn = (language: Language): TradeInChoice[] =>
  named.map(([id, en, ar]) => ({ id, label: { en, ar }[language] }));

/** The first brands are dearer. */
export function modelsOf(brandId: string, language: Language): (TradeInChoice & Model)[] {
  const position = named.findIndex(([id]) => id === brandId);
  const brand = brandsIn(language)[position];
  if (!brand) return [];
  return lines.map(([name, worth, storages]) => ({
    id: `${brandId}-${name.toLowerCase().replace(" ", "-")}`,
    label: `${brand.label} ${name}`,
    name,
    worth: worth - position * 40,
    storages,
  }));
}

const sizeIn = (storage: number, language: Language) =>
  `${storage} ${{ en: "GB", ar: "جيجابايت" }[language]}`;

const findModel = (modelId: string, language: Language) =>
  modelsOf(modelId.split("-")[0] ?? "", language).find(({ id }) => id === modelId);

export function assetsOf(modelId: string, language: Language): TradeInAsset[] {
  const { storages = [] } = findModel(modelId, language) ?? {};
  return storages.flatMap((storage, size) =>
    // The larger ones came in fewer colours.
    colours.slice(0, colours.length - size).map((colour, index) => ({
      id: `${modelId}_${storage}_${index}`,
      storage: sizeIn(storage, language),
      colour: colour[language],
    })),
  );
}

/** A variant by its id: what it is in words, and what it is worth in dirhams as long as it is like new. */
export function findDevice(assetId: string, language: Language) {
  const [modelId = "", storage = ""] = assetId.split("_");
  const model = findModel(modelId, language);
  const asset = assetsOf(modelId, language).find(({ id }) => id === assetId);
  if (!model || !asset) return undefined;
  return {
    device: [model.label, asset.colour, asset.storage].join({ en: ", ", ar: "، " }[language]),
    worth: paidFor(model.worth, Number(storage)),
  };
}
