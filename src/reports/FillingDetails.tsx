import { pictures } from "@assets/pictures";
import { Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { withCommonContext } from "@/services/context";
import { replyData } from "@/services/http";
import { refusalText } from "@/services/refusal";
import { CachedSvgImage } from "@/ui/icon";
import { ScreenBase } from "@/ui/screen";
import { Description } from "./description";
import type { Filling } from "./filling";
import { PhotoPager, Thumbnails } from "./photos";
import { tellRemoved } from "./removed";
import { FillingDetailsListSkeleton, FillingDetailsSingleSkeleton } from "./skeletons";

interface Props {
  /** Another report needs another key. */
  id: Filling["id"];
  /** Opened within a list, or on a screen of its own. */
  mode: "list" | "single";
  /** The list loads anew once the report is deleted. */
  refresh?: () => void;
}

/** One report in full. Its author can delete it. */
class FillingDetails extends ScreenBase<Props, { filling?: Filling }> {
  static componentName = "FillingDetails";
  state: { filling?: Filling } = {};

  private isGone = false;
  private isDeleting = false;

  componentDidMount() {
    super.componentDidMount();
    this.getFilling();
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.isGone = true;
  }

  getFilling = async () => {
    let message = "FILLING_NETWORK_UKNOWN_ERROR";
    let filling: Filling | undefined;
    try {
      filling = replyData(await Common.API.fillings.get(this.componentName, this.props.id))?.filling;
    } catch {
      message = "FILLING_NETWORK_FAILED_ERROR";
    }
    if (this.isGone) return;
    if (!filling) return this.setAlert({ alert: this.t.text(message, "alerts"), onAlertClose: this.leave });
    const { id, institution, user_id: author_id, category_id, category, address } = filling;
    Common.logEvent("Filling Open", { id, institution, author_id, category_id, category, address });
    const text = Common.tools.strip_tags(filling.text);
    this.setState({ filling: Common.tools.applyFillingCategory({ ...filling, text }) });
  };

  tryDelete = () => {
    if (this.isDeleting) return;
    this.setAlert({
      alertTitle: this.t.text("FILLING_REMOVE_QUESTION_TITLE", "alerts"),
      question: this.t.text("FILLING_REMOVE_QUESTION", "alerts"),
      onAlertOK: this.tryDeletePure,
    });
  };

  tryDeletePure = async () => {
    if (this.isDeleting) return;
    this.isDeleting = true;
    let message = this.t.text("FILLING_REMOVE_NETWORK_UKNOWN_ERROR", "alerts");
    try {
      const reply = replyData(await Common.API.fillings.delete(this.componentName, this.props.id));
      if (reply?.success >= 0) return this.onDeleted();
    } catch (failure) {
      message = refusalText(this.t, failure) || this.t.text("FILLING_REMOVE_NETWORK_FAILED_ERROR", "alerts");
    } finally {
      this.isDeleting = false;
    }
    this.setAlert({ alert: message });
  };

  private onDeleted() {
    tellRemoved(this.props.id);
    if (this.props.refresh) this.props.refresh();
    else this.leave();
  }

  render() {
    const { filling } = this.state;
    const isInList = this.props.mode === "list";
    if (!filling) return isInList ? <FillingDetailsListSkeleton /> : <FillingDetailsSingleSkeleton />;
    const thumbs = filling.thumbs ?? [];
    return (
      <View style={styles.page}>
        {isInList && thumbs.length > 0 && <PhotoPager paths={thumbs} />}
        <Description filling={filling} isInList={isInList} />
        {!isInList && thumbs.length > 0 && <Thumbnails paths={thumbs} />}
        {filling.is_mine && (
          <Pressable
            role="button"
            aria-label={this.t.text("acc_delete", "common")}
            onPress={this.tryDelete}
            style={({ pressed }) => [styles.delete, pressed && styles.pressed]}
          >
            <CachedSvgImage
              pngSource={pictures["common/trash"]}
              style={styles.deleteIcon}
              tintColor="#b5352a"
            />
          </Pressable>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { paddingBottom: 30 },
  delete: {
    alignSelf: "center",
    width: 64,
    height: 64,
    alignItems: "center",
    justifyContent: "center",
    marginTop: 24,
    borderRadius: 32,
    backgroundColor: "#ffffff",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.3)",
  },
  deleteIcon: { width: 28, height: 28 },
  pressed: { opacity: 0.7 },
});

export default withCommonContext(FillingDetails);
