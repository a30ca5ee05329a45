import { Box } from '../../kit';

export const ActivitiesPage = () => <Box var="festivalView" visible={false} mouseThrough />;
