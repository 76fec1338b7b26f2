export { Circle, G, Path, Svg, type SvgProps, Text, TSpan } from 'react-native-svg'
