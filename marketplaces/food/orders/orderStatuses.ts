import { FoodMyOrderListStatuses as Status } from "../FoodConstants";

/** No meal comes of these. */
const unhappyEnds: readonly (string | undefined)[] = [
  Status.UN_DELIVERED,
  Status.CANCELLED,
  Status.REJECTED,
  Status.FAILED,
];

export const isUnhappyEnd = (status: string | undefined): boolean => unhappyEnds.includes(status);

/** Nothing more happens to the order. */
export const isFinal = (status: string | undefined): boolean =>
  status === Status.DELIVERED || isUnhappyEnd(status);
