import {StyleSheet, View, type ViewProps} from 'react-native';

/** Adds padding around a caption and the content below it. */
export const TitledListItem = ({style, ...props}: ViewProps) => <View {...props} style={[styles.box, style]} />;

const styles = StyleSheet.create({box: {paddingHorizontal: 16, paddingVertical: 12}});
