import {StyleSheet, View, type ViewProps} from 'react-native';

/** Room around a caption and what stands below it. */
export const TitledListItem = ({style, ...props}: ViewProps) => <View {...props} style={[styles.box, style]} />;

const styles = StyleSheet.create({box: {paddingHorizontal: 16, paddingVertical: 12}});
