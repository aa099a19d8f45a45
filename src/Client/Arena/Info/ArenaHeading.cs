/*
 * Fills an arena's caption from the table rows that the ladder and level select.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>An arena's number, name and lowest rating.</summary>
[NeedsRect]
public class ArenaHeading : Component
{
    [Part] private Text arenaLV_text = null!;
    [Part] private Text ELO_Text = null!;
    [Part] private SceneObject rating = null!;
    [Part] private RatingIcon icon = null!;

    public void Show(EArenaType ladder, int level)
    {
        var arena = ladder.RowOf(level);
        // On the FFA ladder the name comes from the level's map row, otherwise from the arena row.
        var name = ladder == EArenaType.FFA ? ladder.LookOf(level).arenaStyleName : arena.arenaStyleName;
        arenaLV_text.Content = Localizer.GetTextOrName("UITextCategory", "ArenaNameFormat", ladder.NumberText(level), name);
        ELO_Text.Content = arena.EntryText();
        // EntryText is empty for a negative minELO, so the whole rating is hidden; 0 still shows
        // as "0+".
        rating.Active = arena.minELO >= 0;
        icon.Show(ladder);
    }
}
