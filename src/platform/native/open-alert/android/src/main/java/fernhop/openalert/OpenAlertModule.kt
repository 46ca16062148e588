package fernhop.openalert

import androidx.fragment.app.DialogFragment
import androidx.fragment.app.FragmentActivity
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Under this name React Native shows its alerts. */
private const val ALERT = "com.facebook.catalyst.react.dialog.DialogModule"

/** Takes React Native's alert off the screen, which it can't do itself. */
class OpenAlertModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("OpenAlert")

    Function("close") {
      (appContext.currentActivity as? FragmentActivity)?.run {
        runOnUiThread {
          (supportFragmentManager.findFragmentByTag(ALERT) as? DialogFragment)?.dismissAllowingStateLoss()
        }
      }
    }
  }
}
