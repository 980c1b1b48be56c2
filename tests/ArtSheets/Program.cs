using Morvesk.ArtSheets;

return args switch
{
    ["pictures", var folder, .. var names] => Pictures.SaveByName(folder, names),
    ["sounds", var folder, .. var names] => SoundFiles.Save(folder, names),
    ["sheets", var folder, .. var names] => Sheets.Save(folder, names),
    _ => PrintUsage(),
};

static int PrintUsage()
{
    Console.Error.WriteLine("""
        usage: ArtSheets sheets <folder> [<name>...]   overview pages
               ArtSheets pictures <folder> <name>...  single pictures, such as button-gold@400x92, and cards, such as "Guan Yu"
               ArtSheets sounds <folder> [<name>...]  sounds as they are heard in the game
        """);
    return 1;
}
