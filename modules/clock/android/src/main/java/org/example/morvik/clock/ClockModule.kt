package org.example.morvik.clock

import android.os.SystemClock
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class ClockModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Clock")

    // JavaScript's clocks can be changed by the user, or stop while the phone sleeps.
    Function("sinceBoot") {
      SystemClock.elapsedRealtime().toDouble()
    }
  }
}
