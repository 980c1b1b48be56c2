using Morvesk.Desktop;

await using var launch = new Launch();
return GameWindow.Open(args, launch.Open, launch.Prepare);
