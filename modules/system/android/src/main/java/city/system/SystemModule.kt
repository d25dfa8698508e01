package city.system

import android.app.LocaleManager
import android.graphics.Color
import android.os.Build
import android.os.LocaleList
import android.os.SystemClock
import android.view.View
import android.view.ViewGroup
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What the app needs of Android that no library offers. */
class SystemModule : Module() {
  private var cover: View? = null
  private var coverColor = Color.BLACK

  /** On the clock of `elapsedRealtime`. */
  @Volatile private var coverDue = Long.MAX_VALUE

  override fun definition() = ModuleDefinition {
    Name("CitySystem")

    // Milliseconds. JavaScript's own clocks can be set, or stand still while the phone sleeps.
    Function("sinceBoot") {
      SystemClock.elapsedRealtime().toDouble()
    }

    // Screen readers speak it, whatever the phone's own language is.
    AsyncFunction("setLanguage") { language: String ->
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) {
        val manager = appContext.reactContext?.getSystemService(LocaleManager::class.java)
        manager?.setApplicationLocales(LocaleList.forLanguageTags(language))
      }
    }

    // Before the window shows again, nothing that JavaScript draws can reach it. So it is covered here.
    Function("coverAfter") { milliseconds: Double, color: String ->
      coverColor = Color.parseColor(color)
      coverDue = SystemClock.elapsedRealtime() + milliseconds.toLong()
    }

    OnActivityEntersForeground {
      val activity = appContext.currentActivity
      if (activity != null && SystemClock.elapsedRealtime() >= coverDue) {
        // The user may have left again before the last one was removed.
        uncover()
        val plate = View(activity)
        plate.setBackgroundColor(coverColor)
        // It takes the touches, too.
        plate.isClickable = true
        val all = ViewGroup.LayoutParams.MATCH_PARENT
        activity.addContentView(plate, ViewGroup.LayoutParams(all, all))
        cover = plate
      }
      coverDue = Long.MAX_VALUE
    }

    AsyncFunction("uncover") {
      uncover()
    }.runOnQueue(Queues.MAIN)

    // Whether a keyboard finds what is in the view. False as long as Android has no such view.
    AsyncFunction("openToKeyboard") { tag: Int, isOpen: Boolean ->
      val view = appContext.findView<View>(tag) as? ViewGroup
      view?.descendantFocusability =
        if (isOpen) ViewGroup.FOCUS_BEFORE_DESCENDANTS else ViewGroup.FOCUS_BLOCK_DESCENDANTS
      view != null
    }.runOnQueue(Queues.MAIN)
  }

  private fun uncover() {
    (cover?.parent as? ViewGroup)?.removeView(cover)
    cover = null
  }
}
