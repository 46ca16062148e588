#import <UIKit/UIKit.h>
#import <objc/runtime.h>

/**
 Lets Expo's image picker open. It asks the application for its key window, which may be missing in apps with scenes.
 Since Xcode 27, every app has scenes. Expo SDK 58 asks the scene instead, so this file can go then.
 */
@interface FernhopKeyWindow : NSObject
@end

@implementation FernhopKeyWindow

+ (void)load
{
  SEL name = @selector(keyWindow);
  Method getter = class_getInstanceMethod(UIApplication.class, name);
  UIWindow *(*find)(UIApplication *, SEL) = (void *)method_getImplementation(getter);
  IMP findOrUseMain = imp_implementationWithBlock(^UIWindow *(UIApplication *app) {
    return find(app, name) ?: app.delegate.window;
  });
  method_setImplementation(getter, findOrUseMain);
}

@end
