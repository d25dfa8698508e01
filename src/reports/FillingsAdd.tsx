import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { ReportWizard } from "./add/wizard";

/** A resident reports a fault: what it is, where, how it looks, and a few words about it. */
class FillingsAdd extends ScreenBase {
  static componentName = "FillingsAdd";
  backPress = this.leave;

  render() {
    return <ReportWizard />;
  }
}

export default withCommonContext(FillingsAdd);
