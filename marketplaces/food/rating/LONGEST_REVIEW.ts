/**
 * Sets the length that MoreFeedback counts a review against.
 */
export const LONGEST_REVIEW = 200;
