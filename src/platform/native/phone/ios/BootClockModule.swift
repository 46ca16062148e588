import Darwin
import ExpoModulesCore

/** Returns the time since the phone started, including sleep, which has to count for the app's lock. */
public class BootClockModule: Module {
  public func definition() -> ModuleDefinition {
    Name("BootClock")

    AsyncFunction("getMillisecondsSinceBoot") { () -> Double in
      return Double(clock_gettime_nsec_np(CLOCK_MONOTONIC_RAW)) / 1_000_000
    }
  }
}
