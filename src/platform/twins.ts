/** What a phone's module offers, its browser twin offers too: a twin that lacks something doesn't compile. */
type Twin<Phone, Browser extends Phone> = Browser

/**
 * The list has no value at run time: all its work is done by the type check. Each entry compiles
 * only if the second module has every export of the first, with a type that fits; without `clear`
 * in `storage.web`, the first entry would fail. It works one way, so a twin may export more than
 * the phone's module. Interfaces and other bare types aren't part of `typeof import`, so they
 * aren't compared. `permissions` and `datePicker` stand here twice, for their browser and their
 * Android twins. A new pair is compared here only once it is added.
 */
export type Twins = [
  Twin<typeof import('./storage'), typeof import('./storage.web')>,
  Twin<typeof import('./secureStorage'), typeof import('./secureStorage.web')>,
  Twin<typeof import('./device'), typeof import('./device.web')>,
  Twin<typeof import('./app'), typeof import('./app.web')>,
  Twin<typeof import('./network'), typeof import('./network.web')>,
  Twin<typeof import('./permissions'), typeof import('./permissions.web')>,
  Twin<typeof import('./push'), typeof import('./push.web')>,
  Twin<typeof import('./localNotifications'), typeof import('./localNotifications.web')>,
  Twin<typeof import('./updates'), typeof import('./updates.web')>,
  Twin<typeof import('./appStore'), typeof import('./appStore.web')>,
  Twin<typeof import('./analytics'), typeof import('./analytics.web')>,
  Twin<typeof import('./files'), typeof import('./files.web')>,
  Twin<typeof import('./share'), typeof import('./share.web')>,
  Twin<typeof import('./clipboard'), typeof import('./clipboard.web')>,
  Twin<typeof import('./camera'), typeof import('./camera.web')>,
  Twin<typeof import('./checkouts'), typeof import('./checkouts.web')>,
  Twin<typeof import('./datePicker'), typeof import('./datePicker.web')>,
  Twin<typeof import('./pdfView'), typeof import('./pdfView.web')>,
  Twin<typeof import('./webPage'), typeof import('./webPage.web')>,
  Twin<typeof import('./video'), typeof import('./video.web')>,
  Twin<typeof import('./permissions'), typeof import('./permissions.android')>,
  Twin<typeof import('./datePicker'), typeof import('./datePicker.android')>,
]
