import { Box } from '../../kit';

export const StorehousePage = () => <Box var="storehouseView" visible={false} mouseThrough />;
