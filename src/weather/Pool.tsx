import { View } from "react-native";
import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { SitePage } from "./bathing/page";

/** One bathing site. */
class Pool extends ScreenBase {
  static componentName = "Pool";
  backPress = this.leave;

  render() {
    const { pool } = this.parameters<"Pool">();
    const { backgroundColor } = this.themeStyles.shapes;
    return (
      <View style={[sharedStyles.container, { backgroundColor }]}>
        {pool && <SitePage key={pool.id} site={pool} />}
      </View>
    );
  }
}

export default withCommonContext(Pool);
