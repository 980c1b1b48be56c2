using System.Runtime.CompilerServices;

[assembly: InternalsVisibleTo("Morvesk.Content.Tests")]
