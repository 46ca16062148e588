import ExpoModulesCore
import UIKit

/** Closes React Native's alerts, which React Native itself can't do. Each has its own window, above all others. */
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
