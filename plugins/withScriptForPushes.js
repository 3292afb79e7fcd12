// iOS: lets a push reach the closed app. Its handler is JavaScript, which otherwise starts with the first scene, and
// a message that wakes the app brings none.
const { withAppDelegate } = require('expo/config-plugins');

/**
 * Takes the place of the `}` that ends AppDelegate: the method comes first, the next `}` closes
 * the class, and the protocol follows outside it. The cast is unchecked and the call goes by
 * selector alone, so the selector must match React Native's exactly.
 */
const method = `
  public override func application(
    _ application: UIApplication,
    didReceiveRemoteNotification userInfo: [AnyHashable: Any],
    fetchCompletionHandler completionHandler: @escaping (UIBackgroundFetchResult) -> Void
  ) {
    if let factory = reactNativeFactory {
      // Does nothing when JavaScript runs already, and the first scene draws with what runs.
      unsafeBitCast(factory.rootViewFactory, to: ScriptStarter.self).startScript(
        launchOptions: nil,
        bundle: factory.bundleConfiguration,
        devMenu: factory.devMenuConfiguration ?? RCTDevMenuConfiguration.default())
    }
    super.application(
      application, didReceiveRemoteNotification: userInfo, fetchCompletionHandler: completionHandler)
  }
}

/// A method of RCTRootViewFactory, by its selector.
@objc private protocol ScriptStarter {
  @objc(initializeReactHostWithLaunchOptions:bundleConfiguration:devMenuConfiguration:)
  func startScript(
    launchOptions: NSDictionary?, bundle: RCTBundleConfiguration, devMenu: RCTDevMenuConfiguration)
}
`;

/**
 * Finds the first `}` at the very start of a line after the class's opening; the indented braces
 * of its methods don't count.
 */
const endOfDelegate = /(?<=\nclass AppDelegate:[^]*?\n)}\n/;

module.exports = config =>
  withAppDelegate(config, step => {
    const { contents } = step.modResults;
    if (!endOfDelegate.test(contents)) throw new Error('AppDelegate.swift has no class AppDelegate.');
    // `replace` could read a `$` in the Swift text as a pattern of its own, so the text must hold
    // none.
    step.modResults.contents = contents.replace(endOfDelegate, method);
    return step;
  });
