global using System.Numerics;
global using Morvesk.Platform;
global using R3;
global using static Morvesk.Platform.Wait;
