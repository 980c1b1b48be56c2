namespace Morvesk;

public enum GameServiceState { SIGNOUT = 0, CONNECTING = 1, SIGNIN = 2 }
