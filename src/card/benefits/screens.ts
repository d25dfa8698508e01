export { default as Cards } from "./Cards";
export { default as CardsPartner } from "./CardsPartner";
export { KeptTickets } from "./CardTicketTab";
export { FavouritePartners } from "./partners/list";
