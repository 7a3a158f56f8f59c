export { HelpfulReview, HelpfulVotes } from "./HelpfulReview";
