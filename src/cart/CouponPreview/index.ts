export { CouponPreview, type CouponPreviewProps } from "./CouponPreview";
