import { PartnerList } from "./list";

/** The partners with a star. */
export default function FavouritePartners() {
  return <PartnerList onlyFavourites />;
}
