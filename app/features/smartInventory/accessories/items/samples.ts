/**
 * Holds example parameters for a route, typed against the app's own routes.
 */
export const samples: Partial<App.Routes> = { KhoPL_ItemDetail: { id_ItemDetail: 1 } };
