import { Common, cityRegion } from "@/common";
import type { AlertKey } from "@/i18n";
import type { FillingSubcategory } from "@/services/api/fillings";
import { withCommonContext } from "@/services/context";
import { openDraft } from "@/services/drafts";
import { findAddress, type Tracking } from "@/services/location";
import { takePicture } from "@/services/photos";
import { isSameId } from "@/services/values";
import { catchDoubleTap } from "@/ui/double-tap";
import { type LatLng, MapCamera, type MapType } from "@/ui/map";
import { PhotoSlots } from "@/ui/photo-slots";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { StepPage } from "@/ui/step-page";
import { TopBar } from "@/ui/top-bar";
import { CategoryStep } from "./add/category-step";
import { DescriptionStep } from "./add/description-step";
import { PlaceStep } from "./add/place-step";
import { Requirements } from "./add/requirements";
import { complete, register } from "./add/sending";
import { TypeStep } from "./add/type-step";
import type { FillingCategory } from "./filling";

const steps = {
  category: { title: "select_category", before: undefined },
  type: { title: "select_subcategory", before: "category" },
  location: { title: "select_location", before: "type" },
  pictures: { title: "add_pics", before: "location" },
  description: { title: "descr", before: "pictures" },
} as const;

type Step = keyof typeof steps;

/** Too big for a bin: the waste section sees to that. */
const BULKY_WASTE = 900;
const MOST_PHOTOS = 6;

/** What the person has entered, and where she is. */
interface Entered {
  mode: Step;
  category: FillingCategory | null;
  type_id: FillingSubcategory["id"] | null;
  point: LatLng | null;
  /** The point's, once it is known. */
  address: string;
  /** What the server calls this report. */
  filling_id: number | string;
  /** JPEG in Base64. */
  pictures: readonly string[];
  description: string;
  agreement: boolean;
}

const nothing: Entered = {
  mode: "category",
  category: null,
  type_id: null,
  point: null,
  address: "",
  filling_id: "",
  pictures: [],
  description: "",
  agreement: false,
};

interface State extends Entered {
  isLookingUp: boolean;
  mapType: MapType;
  tracking: Tracking;
  /** The server is being told of the place. */
  isRegistering: boolean;
  isAwaitingPhoto: boolean;
  isSending: boolean;
  /** How many requests of the sending have been answered. */
  upload_step: number;
}

/** A resident reports a fault: what it is, where, how it looks, and a few words about it. */
class FillingsAdd extends ScreenBase<object, State> {
  static componentName = "FillingsAdd";
  private readonly draft = openDraft("FillingsAdd", nothing);
  state: State = {
    ...this.draft.values,
    isLookingUp: false,
    mapType: "standard",
    tracking: "off",
    isRegistering: false,
    isAwaitingPhoto: false,
    isSending: false,
    upload_step: 0,
  };

  private readonly camera = new MapCamera({ ...cityRegion, ...this.draft.values.point });
  /** The last point whose address was asked for. */
  private point = this.draft.values.point;
  /** The place that the server is being told of. Another place or another step makes its answer worthless. */
  private registration?: object;
  /** From the press until the photo is there, or isn't. */
  private isTakingPhoto = false;
  /** The city has the report. Whatever has taken the message about it away, it must not be sent again. */
  private isFinished = false;

  componentDidMount() {
    super.componentDidMount();
    const { point, address } = this.state;
    if (point && !address) this.geocodeLocation(point);
  }

  componentDidUpdate() {
    if (!this.isFinished) this.draft.keep(this.state);
  }

  private say(key: AlertKey) {
    this.setAlert({ alert: this.t.text(key, "alerts") });
  }

  /** What was entered stays, whichever way the person goes. */
  private goTo(mode: Step) {
    this.registration = undefined;
    this.setState({ mode, isRegistering: false });
    catchDoubleTap();
  }

  backPress = () => {
    const { before } = steps[this.state.mode];
    if (this.isFinished) this.finish();
    else if (before) this.goTo(before);
    else this.leave();
  };
  handleBackPress = () => Common.closeAlertOrExecute(this.backPress);

  chooseCategory = (category: FillingCategory) => {
    const isSame = category.id === this.state.category?.id;
    this.setState({ category, type_id: isSame ? this.state.type_id : null });
    this.goTo("type");
  };

  confirmType = () => {
    const { type_id } = this.state;
    if (type_id === null) this.say("FILLING_ADD_CATEGORY_ERROR");
    else if (isSameId(type_id, BULKY_WASTE))
      this.props.navigation?.navigate("Wastes", { page: 10, page_set_time: Date.now() });
    else this.goTo("location");
  };

  geocodeLocation = async (point: LatLng) => {
    this.setPoint(point);
    const { address = "", message, isOutside } = await findAddress(point);
    if (point !== this.point) return;
    if (isOutside) this.setPoint(null);
    else this.setState({ address, isLookingUp: false });
    if (message) this.say(message);
  };

  /** Another point has another address, and the server has to be told of it anew. */
  private setPoint(point: LatLng | null) {
    this.point = point;
    this.registration = undefined;
    this.setState({ point, address: "", isLookingUp: point !== null, isRegistering: false });
  }

  /** The server gets the place, and gives the report its number. */
  preAdd = async () => {
    const { category, type_id, point, address } = this.state;
    if (!category || type_id === null || !point || !address) return this.say("FILLING_ADD_LOCATION_ERROR");
    const registration = {};
    this.registration = registration;
    this.setState({ isRegistering: true });
    const { latitude: lat, longitude: lng } = point;
    const report = { categoryId: category.id, typeId: type_id, lat, lng, address };
    const { data: id, problem } = await register(this.t, report);
    if (this.registration !== registration) return;
    this.registration = undefined;
    this.setState({ isRegistering: false });
    if (problem) return this.setAlert({ alert: problem.alert });
    this.setState({ filling_id: id });
    this.goTo("pictures");
  };

  addPhoto = async (from: "camera" | "library") => {
    const { pictures, isSending } = this.state;
    if (pictures.length >= MOST_PHOTOS) return this.say("FILLING_7TH_PICTURE_ERROR");
    if (this.isTakingPhoto || isSending) return;
    this.isTakingPhoto = true;
    try {
      this.setState({ isAwaitingPhoto: true });
      const picture = await takePicture(from, this.componentName, this.t);
      if (picture) this.setState((now) => ({ pictures: [...now.pictures, picture] }));
    } catch {
      this.say("FILLING_ADD_PICTURE_ERROR");
    } finally {
      this.isTakingPhoto = false;
      this.setState({ isAwaitingPhoto: false });
    }
  };

  deleteImage = (index: number) => {
    this.setState(({ pictures }) => ({ pictures: pictures.filter((_, i) => i !== index) }));
    catchDoubleTap();
  };

  confirmPhotos = () => {
    if (this.state.pictures.length === 0) this.say("FILLING_ADD_PICTURE_ERROR");
    else this.goTo("description");
  };

  send = async (isAgreed: boolean) => {
    if (this.isFinished) this.finish();
    else if (this.isTakingPhoto) return;
    else if (!this.state.description) this.say("FILLING_ADD_DESCRIPTION_ERROR");
    else if (!isAgreed) this.say("FILLING_ADD_AGREEMENTS_ERROR");
    else await this.completeFilling();
  };

  completeFilling = async () => {
    const { filling_id, pictures, description } = this.state;
    this.setState({ isSending: true, upload_step: 0 });
    const { isDone, message } = await complete(this.t, filling_id, pictures, description, (sent) =>
      this.setState({ upload_step: sent }),
    );
    this.isFinished = isDone;
    if (isDone) this.draft.end();
    this.setState({ isSending: false, upload_step: 0 });
    this.setAlert({
      alert: message,
      onAlertClose: isDone && this.finish,
      // Who has gone elsewhere meanwhile hears of it there.
      ...(!this.isInFront() && { whenFocused: false }),
    });
  };

  private isInFront = () => Boolean(this.props.navigation?.isFocused());

  /** The next report begins anew, and the person finds this one among their own. */
  private finish = () => {
    this.isFinished = false;
    this.setState(nothing);
    this.setPoint(null);
    this.goTo("category");
    if (this.isInFront())
      this.props.navigation?.navigate("Fillings", { mode: "my", mode_set_time: Date.now() });
  };

  render() {
    const { mode } = this.state;
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text(steps[mode].title, "fillings")}
            alternativeBack={mode === "category" ? undefined : this.handleBackPress}
          />
        }
        page={
          <>
            <Requirements step={mode} />
            {this.renderStep()}
          </>
        }
      />
    );
  }

  private renderStep() {
    const { state } = this;
    switch (state.mode) {
      case "category":
        return <CategoryStep onChoose={this.chooseCategory} />;
      case "type":
        return (
          <TypeStep
            category={state.category}
            chosen={state.type_id}
            onChoose={(type_id) => this.setState({ type_id })}
            onNext={this.confirmType}
          />
        );
      case "location":
        return (
          <PlaceStep
            {...state}
            camera={this.camera}
            screen={this.componentName}
            onPoint={this.geocodeLocation}
            onMapType={(mapType) => this.setState({ mapType })}
            onTracking={(tracking) => this.setState({ tracking })}
            onNext={this.preAdd}
          />
        );
      case "pictures":
        return (
          <StepPage onNext={this.confirmPhotos}>
            <PhotoSlots {...state} slots={MOST_PHOTOS} onAdd={this.addPhoto} onDelete={this.deleteImage} />
          </StepPage>
        );
      case "description":
        return (
          <DescriptionStep
            {...state}
            onDescription={(description) => this.setState({ description })}
            onAgreement={(agreement) => this.setState({ agreement })}
            onSend={this.send}
          />
        );
    }
  }
}

export default withCommonContext(FillingsAdd);
