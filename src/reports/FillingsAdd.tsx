import { screen } from "@/ui/screen";
import { ReportWizard } from "./add/wizard";

/** A resident reports a fault: what it is, where, how it looks, and a few words about it. */
export default screen("FillingsAdd", ReportWizard);
