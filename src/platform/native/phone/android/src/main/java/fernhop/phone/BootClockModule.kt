package fernhop.phone

import android.os.SystemClock
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Time since the phone started, its sleep included: the lock must count a night in a pocket too. */
class BootClockModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("BootClock")

    AsyncFunction("getMillisecondsSinceBoot") {
      SystemClock.elapsedRealtime().toDouble()
    }
  }
}
