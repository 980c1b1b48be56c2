global using Morvesk.Platform;
global using Xunit;
global using static Morvesk.Platform.Wait;
