import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** Drawn when a dialog has gone, it keeps the second tap of a quick finger from what comes to light. */
export function Guard() {
  const [isOver, end] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => end(true), 250)
    return () => clearTimeout(timer)
  }, [])
  // Phones leave out a view that shows nothing, unless it says otherwise.
  return isOver ? null : <View collapsable={false} style={StyleSheet.absoluteFill} />
}
