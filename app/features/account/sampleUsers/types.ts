/**
 * Names the actions, shared by their creators and the reducer, and gives the shape of a user.
 */
export const GET_USERS = 'GET_USERS ';
export const ADD_USER = 'ADD_USER ';
export const UPDATE_USER = 'UPDATE_USER ';
export const DELETE_USER = 'DELETE_USER ';
export const USER_DATA_SUCCESS = 'USER_DATA_SUCCESS';
export const USER_DATA_FAIL = 'USER_DATA_FAIL';

export interface SampleUser {
  id: string;
  name: string;
  age: number;
  address: string;
}
