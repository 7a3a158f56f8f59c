/*
 * Draws the coupon field for the gallery as it stands empty, refused and applied, with callbacks
 * that do nothing.
 */
import type { Story } from "../../kit/gallery";
import { CouponField } from "./CouponField";

const change = () => undefined;
const field = { onApply: change, onRemove: change, isLoading: false };

export default {
  title: "CouponField",
  states: [
    { name: "Without a coupon", render: () => <CouponField {...field} /> },
    {
      name: "Refused",
      // The error is what keeps the input open here; a code alone draws the applied row.
      render: () => <CouponField {...field} code="SPRNG" error="There is no such coupon." />,
    },
    { name: "Applied", render: () => <CouponField {...field} code="SPRING" message="You save AED 20." /> },
  ],
} satisfies Story;
