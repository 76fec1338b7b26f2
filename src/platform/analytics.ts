import { getAnalytics, logEvent } from '@react-native-firebase/analytics'

export function screenView(view: { screen_name: string; screen_class: string }): void {
  logEvent(getAnalytics(), 'screen_view', view)
}
