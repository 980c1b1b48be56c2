using Morvesk.Desktop;
using Morvesk.Gallery;

// dotnet run --project tests/Gallery            shows the list of pages
// dotnet run --project tests/Gallery page=Text  opens one of them
return GameWindow.Open(args, static (stage, options) => SceneGallery.Open(stage, options.LinkQuery.Replace("page=", "")));
