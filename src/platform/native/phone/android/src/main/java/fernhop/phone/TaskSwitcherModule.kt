package fernhop.phone

import android.view.WindowManager.LayoutParams.FLAG_SECURE
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Hides the app in the task switcher. `expo-screen-capture` does it, too, but also makes Android 14 and later tell users
 * at each screenshot that the app has detected it.
 */
class TaskSwitcherModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TaskSwitcher")

    AsyncFunction("hideApp") { isHidden: Boolean ->
      appContext.throwingActivity.window.setFlags(if (isHidden) FLAG_SECURE else 0, FLAG_SECURE)
    }.runOnQueue(Queues.MAIN)
  }
}
