/**
 * Frozen values that tell a locker from a pickup point.
 */
export const CollectionPointTypes = Object.freeze({ LOCKER: "locker", PICKUP_POINT: "pickup_point" });
