import type { Language } from "../words";

export const cdn = "https://cdn.zarn.example";

/** Addresses hold everything in their path: the app replaces their query by the picture format it wants. */
export const pictures = {
  /** A 3D picture by its code points, such as "1f34e", on a clear ground. */
  emoji: (code: string) => `${cdn}/emoji/${code}.png`,
  /** A small "i" in a circle, which says that a press explains something. Its colour goes without the "#". */
  info: (colour: string) => `${cdn}/info/${colour}.png`,
  banner: (name: string, language: Language) => `${cdn}/banner/${language}/${name}.png`,
  /** The photo of a parcel at the customer's door. */
  doorstep: (orderNumber: string) => `${cdn}/doorstep/${orderNumber}.png`,
  /** A customer's photo of a product: its code, the number of the review and that of the photo. */
  review: (photo: string) => `${cdn}/review/${photo}.png`,
  switcher: (marketplace: string) => `${cdn}/switcher/${marketplace}.png`,
  /** The surroundings of a position in degrees. */
  map: ({ latitude, longitude }: { latitude: number; longitude: number }) =>
    `${cdn}/map/${latitude.toFixed(5)},${longitude.toFixed(5)}.png`,
};
