package fernhop.phone

import android.os.SystemClock
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Returns the time since the phone started, including sleep, which has to count for the app's lock. */
class BootClockModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("BootClock")

    AsyncFunction("getMillisecondsSinceBoot") {
      SystemClock.elapsedRealtime().toDouble()
    }
  }
}
