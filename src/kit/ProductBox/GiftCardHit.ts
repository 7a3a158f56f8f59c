type Weight = "normal" | "bold" | "500" | "600" | "700";

/** A card of the gift-card store, with the looks that its issuer chose. */
export interface GiftCardHit {
  title: { text: string; fontColor?: string; fontSize?: number; fontWeight?: Weight };
  price: {
    label?: string;
    labelColor?: string;
    labelFontSize?: number;
    labelWeight?: Weight;
    min: number;
    max: number;
  };
  images?: readonly { imageUrl: string }[];
  frame: { frameColor?: string; frameWidth?: number; text?: string; fontColor?: string; fontWeight?: Weight };
  flags?: readonly { flag: string }[];
}
