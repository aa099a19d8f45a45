using Engine;

namespace ZarnGame.Client;

/// <summary>One opening time in the list of a season.</summary>
[NeedsRect]
public class PartyHoursRow : Component
{
    [Part] public Text words = null!;

    /// <summary>The plate of the running or next opening.</summary>
    [Part] public SceneObject mark = null!;

    public void Show(string hours, bool isMarked, bool isOver)
    {
        mark.Active = isMarked;
        words.Content = hours;
        words.Color = isOver ? Palette.Hint : Palette.Text;
    }
}
