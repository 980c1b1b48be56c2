using Morvesk.ArtSheets;

return args switch
{
    ["pictures", var folder, .. var wanted] => Pictures.Save(folder, wanted),
    ["sounds", var folder, .. var wanted] => SoundFiles.Save(folder, wanted),
    ["sheets", var folder, .. var wanted] => Sheets.Save(folder, wanted),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("""
        usage: ArtSheets sheets <folder> [<name>...]   overview pages
               ArtSheets pictures <folder> <name>...  single pictures, such as button-gold@400x92, and cards, such as "Guan Yu"
               ArtSheets sounds <folder> [<name>...]  sounds as they are heard in the game
        """);
    return 1;
}
