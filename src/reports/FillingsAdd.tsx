import { screen } from "@/ui/screen";
import { ReportWizard } from "./add/wizard";

/** The form to report a fault: its kind, its place, photos and a description. */
export default screen("FillingsAdd", ReportWizard);
