export const GET_APP_OTHER_DATA = 'get_app_other_data';
