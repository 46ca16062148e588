import ExpoModulesCore
import Foundation

/**
 Replaces the system's cache for HTTP responses by an empty one, before the first request. Otherwise the site's responses
 would stay on the phone after a logout, unencrypted, along with their addresses, which contain the user's key.
 */
public class HttpCacheModule: Module {
  public func definition() -> ModuleDefinition {
    Name("HttpCache")

    OnCreate {
      URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)
    }
  }
}
