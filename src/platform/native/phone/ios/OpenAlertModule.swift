import ExpoModulesCore
import UIKit

/** Takes React Native's alerts off the screen, which it can't do itself. Each has a window of its own, above all others. */
public class OpenAlertModule: Module {
  public func definition() -> ModuleDefinition {
    Name("OpenAlert")

    Function("close") { () -> Void in
      DispatchQueue.main.async {
        let scenes = UIApplication.shared.connectedScenes.compactMap { $0 as? UIWindowScene }
        for window in scenes.flatMap({ $0.windows }) where window.windowLevel.rawValue > UIWindow.Level.alert.rawValue {
          if let alert = window.rootViewController?.presentedViewController as? UIAlertController {
            alert.dismiss(animated: false)
            window.isHidden = true
          }
        }
      }
    }
  }
}
