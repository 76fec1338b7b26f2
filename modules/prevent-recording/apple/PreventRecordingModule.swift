import ExpoModulesCore
import UIKit

public class PreventRecordingModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PreventRecording")

    AsyncFunction("isCapturing") { () -> Bool in
      UIScreen.main.isCaptured
    }.runOnQueue(.main)
  }
}
