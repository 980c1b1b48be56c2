// What nearly every file of the game needs.
global using Morvesk.Platform;
global using static Morvesk.Platform.Wait;
