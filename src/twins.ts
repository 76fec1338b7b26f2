/*
 * Makes the compiler compare each module with its variants for single platforms. `Offer` turns a
 * module's exports into what a variant must provide, `Twin` demands that the variant fits, and the
 * tuple at the end applies this to pair after pair. It is all types, so nothing here runs or loads
 * a module. The check goes one way: a variant may export more than its module, but not less. Types
 * that a module exports are not compared, since `typeof import` covers values only.
 */
import type { ComponentType, JSXElementConstructor } from 'react'

/** Components, whose names are capitalized, take the same; what they draw is their own business. */
type Offer<Module> = {
  /**
   * A name counts as capitalized when `Capitalize` leaves it as it is: `Dots` passes, while
   * `useBack` would become `UseBack` and keeps its exact type. For a capitalized export that can
   * be used as a component only the props are taken over, and `ComponentType` accepts a function
   * or a class, so the two platforms may build it differently. A capitalized export that is no
   * component falls through to the inner `Module[Name]` and has to match like the rest.
   */
  [Name in keyof Module]: Name extends Capitalize<string & Name>
    ? Module[Name] extends JSXElementConstructor<infer Props>
      ? ComponentType<Props>
      : Module[Name]
    : Module[Name]
}

/** What a module offers, its twin for one platform offers too: a twin that lacks something doesn't compile. */
type Twin<Module, Other extends Offer<Module>> = Other

/**
 * A new platform file needs an entry here, with the common module first and the variant second. A
 * module with two variants has two entries, as `topLayer` has for iOS and web, because each is
 * checked by itself. The paths also serve as plain text: a test searches this file for every
 * variant's path in single quotes, starting with `./` and without its extension, so another way of
 * writing it would count as missing. Exporting the tuple keeps it from being reported as an unused
 * type.
 */
export type Twins = [
  Twin<typeof import('./app/splash/Dots'), typeof import('./app/splash/Dots.web')>,
  Twin<typeof import('./components/base/Reach'), typeof import('./components/base/Reach.web')>,
  Twin<typeof import('./components/base/topLayer'), typeof import('./components/base/topLayer.ios')>,
  Twin<typeof import('./components/base/topLayer'), typeof import('./components/base/topLayer.web')>,
  Twin<typeof import('./components/base/useBack'), typeof import('./components/base/useBack.web')>,
  Twin<typeof import('./components/blocks/RefreshRow'), typeof import('./components/blocks/RefreshRow.web')>,
  Twin<typeof import('./components/home/Swing'), typeof import('./components/home/Swing.web')>,
  Twin<typeof import('./platform/analytics'), typeof import('./platform/analytics.web')>,
  Twin<typeof import('./platform/app'), typeof import('./platform/app.web')>,
  Twin<typeof import('./platform/appStore'), typeof import('./platform/appStore.web')>,
  Twin<typeof import('./platform/audio'), typeof import('./platform/audio.web')>,
  Twin<typeof import('./platform/camera'), typeof import('./platform/camera.web')>,
  Twin<typeof import('./platform/captureGuard'), typeof import('./platform/captureGuard.web')>,
  Twin<typeof import('./platform/checkouts'), typeof import('./platform/checkouts.web')>,
  Twin<typeof import('./platform/clipboard'), typeof import('./platform/clipboard.web')>,
  Twin<typeof import('./platform/datePicker'), typeof import('./platform/datePicker.android')>,
  Twin<typeof import('./platform/datePicker'), typeof import('./platform/datePicker.web')>,
  Twin<typeof import('./platform/device'), typeof import('./platform/device.web')>,
  Twin<typeof import('./platform/exchange'), typeof import('./platform/exchange.web')>,
  Twin<typeof import('./platform/files'), typeof import('./platform/files.web')>,
  Twin<typeof import('./platform/form'), typeof import('./platform/form.web')>,
  Twin<typeof import('./platform/googleSignIn'), typeof import('./platform/googleSignIn.web')>,
  Twin<typeof import('./platform/hosts'), typeof import('./platform/hosts.web')>,
  Twin<typeof import('./platform/inAppBrowser'), typeof import('./platform/inAppBrowser.web')>,
  Twin<typeof import('./platform/keyboard'), typeof import('./platform/keyboard.web')>,
  Twin<typeof import('./platform/localNotifications'), typeof import('./platform/localNotifications.web')>,
  Twin<typeof import('./platform/mapView'), typeof import('./platform/mapView.web')>,
  Twin<typeof import('./platform/maps'), typeof import('./platform/maps.ios')>,
  Twin<typeof import('./platform/maps'), typeof import('./platform/maps.web')>,
  Twin<typeof import('./platform/navigators'), typeof import('./platform/navigators.web')>,
  Twin<typeof import('./platform/network'), typeof import('./platform/network.web')>,
  Twin<typeof import('./platform/pdfView'), typeof import('./platform/pdfView.web')>,
  Twin<typeof import('./platform/permissions'), typeof import('./platform/permissions.android')>,
  Twin<typeof import('./platform/permissions'), typeof import('./platform/permissions.web')>,
  Twin<typeof import('./platform/push'), typeof import('./platform/push.web')>,
  Twin<typeof import('./platform/scripts'), typeof import('./platform/scripts.web')>,
  Twin<typeof import('./platform/secureStorage'), typeof import('./platform/secureStorage.web')>,
  Twin<typeof import('./platform/share'), typeof import('./platform/share.web')>,
  Twin<typeof import('./platform/startPicture'), typeof import('./platform/startPicture.web')>,
  Twin<typeof import('./platform/storage'), typeof import('./platform/storage.web')>,
  Twin<typeof import('./platform/stream'), typeof import('./platform/stream.web')>,
  Twin<typeof import('./platform/svg'), typeof import('./platform/svg.web')>,
  Twin<typeof import('./platform/updates'), typeof import('./platform/updates.web')>,
  Twin<typeof import('./platform/uploadQueue'), typeof import('./platform/uploadQueue.web')>,
  Twin<typeof import('./platform/useEnter'), typeof import('./platform/useEnter.web')>,
  Twin<typeof import('./platform/video'), typeof import('./platform/video.web')>,
  Twin<typeof import('./platform/webPage'), typeof import('./platform/webPage.web')>,
  Twin<typeof import('./sdk/headers'), typeof import('./sdk/headers.web')>,
]
