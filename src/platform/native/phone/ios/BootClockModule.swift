import Darwin
import ExpoModulesCore

/** Time since the phone started, its sleep included: the lock must count a night in a pocket too. */
public class BootClockModule: Module {
  public func definition() -> ModuleDefinition {
    Name("BootClock")

    AsyncFunction("getMillisecondsSinceBoot") { () -> Double in
      return Double(clock_gettime_nsec_np(CLOCK_MONOTONIC_RAW)) / 1_000_000
    }
  }
}
