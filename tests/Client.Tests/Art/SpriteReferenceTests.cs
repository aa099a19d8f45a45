/*
 * Goes through the tables of the game and looks up each sprite they name in the catalog of
 * recipes. SpriteReference.All tells which column of which table holds names and which folder they
 * belong to.
 */
namespace ZarnGame;

public class SpriteReferenceTests
{
    [Fact]
    public void Every_sprite_that_a_table_names_has_a_recipe()
    {
        var catalog = SpriteCatalog.Load();
        var content = ContentFolder.Find();
        // Sheet.Read gets the same list, so mistakes in reading a table fail the test as well.
        List<ContentFault> faults = [];
        foreach (var path in content.Files("tables", "*.csv"))
        {
            var table = Path.GetFileNameWithoutExtension(path);
            foreach (var reference in SpriteReference.All.Where(reference => reference.Table == table))
            {
                var sheet = Sheet.Read(content, path, faults)!;
                var column = sheet.Columns.ToList().IndexOf(reference.Column);
                foreach (var row in sheet.Rows)
                {
                    var name = row.Cells[column];
                    // A hero's card shows the hero, who is drawn from parts.
                    if (name == "" || row.Cells.Contains("CharacterCard") || catalog.Find(reference.Folder + name) != null) continue;
                    // Gathered instead of asserted here, so that one run tells all missing recipes
                    // with file and line.
                    faults.Add(new(sheet.File, row.Line, $"{reference.Folder}{name} has no recipe under content/art/sprites"));
                }
            }
        }
        Assert.Empty(faults);
    }
}
