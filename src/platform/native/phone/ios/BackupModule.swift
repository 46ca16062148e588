import ExpoModulesCore
import Foundation

/** Excludes a folder of the app from backups to iCloud or a computer. */
public class BackupModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Backup")

    Function("leaveOut") { (path: String) in
      var folder = URL(fileURLWithPath: path, isDirectory: true)
      try FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try folder.setResourceValues(values)
    }
  }
}
