import type { CdnTemplates } from "../marketplace/settings";
import { appStore } from "../store/appStore";
import { ImageUtil } from "./ImageUtil";

const templates = {
  cms: "cmsV1",
  pdp: "mobilePdpV1",
  foodOutletLogo: "foodOutletLogo",
  foodOutletBanner: "foodOutletBanner",
  foodMenuItem: "foodMenuItem",
  foodMenuItemBig: "foodMenuItemBig",
  review: "productReviewImage",
} as const satisfies Record<string, keyof CdnTemplates>;
export type ImageType = keyof typeof templates | "default";

/** The address of a picture of the image service. Each placeholder is filled where it first stands. */
export function getImageUrl(type: ImageType, options: Record<string, string | undefined>): string {
  const name = type === "default" ? "mobileDefaultV1" : templates[type];
  const template = appStore.getState()?.settings.cdn[name] ?? "";
  const values = type === "review" ? { key: options.key } : { format: ImageUtil.selectedFormat, ...options };
  return Object.entries(values).reduce(
    (address, [placeholder, value]) => address.replace(`\${${placeholder}}`, () => value ?? ""),
    template,
  );
}
