export { NextPage } from "./NextPage";
