import { pictureGetter } from "../../../src/theme/pictureGetter";

export const Icons = {
  home: pictureGetter("hastio/home"),
  activeHome: pictureGetter("hastio/activeHome"),
  order: pictureGetter("hastio/order"),
  activeOrder: pictureGetter("hastio/activeOrder"),
  navSearch: pictureGetter("hastio/navSearch"),
  activeSearch: pictureGetter("hastio/activeSearch"),
  account: pictureGetter("hastio/account"),
  activeAccount: pictureGetter("hastio/activeAccount"),
  basket: pictureGetter("hastio/basket"),
  activeBasket: pictureGetter("hastio/activeBasket"),
};
