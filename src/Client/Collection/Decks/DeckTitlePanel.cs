/*
 * Keeps the name, hero, key and health of the deck being edited, and shows the name and hero.
 * Setting a deck goes through the setters for hero and name, so texts and properties change
 * together.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The head of the deck editor. It holds the edited deck's name and hero.</summary>
[NeedsRect]
public class DeckTitlePanel : Component
{
    private const string CopySuffix = "-Copy";

    [Part] public OnclickShowInputField inputField = null!;
    [Part] private DeckPortrait portrait = null!;
    [Part] private Text nameText = null!;
    [Part] private TruncateTextToEllipsis truncateCom = null!;
    [Part] private Text heroName = null!;
    [Part] private LocalizationWithParam heroLevel = null!;

    /// <summary>The whole name; the text may show less.</summary>
    public string DeckName { get; private set; } = "";

    /// <summary>0 until a hero is chosen.</summary>
    public int CharID { get; private set; }

    /// <summary>
    /// Changes only when a whole deck is set. Choosing another hero or name leaves it alone, so the
    /// edit still belongs to the same deck.
    /// </summary>
    public int DeckKey { get; private set; }

    public int CharHP { get; private set; }

    public void Set(int charID)
    {
        var hero = Player.playerCard?.GetValueOrDefault(charID);
        CharID = charID;
        // A hero that the player doesn't own is looked up at level 0, and without a row the health
        // is 0.
        CharHP = (int)(CharCardLevelExcelManager.Instance.GetDataByIdLevel(charID, hero?.CardLevel ?? 0)?.Life ?? 0);
        portrait.Show(charID);
        heroName.Content = hero?.cardExcel?.cardName ?? Localizer.GetLocalization("UICard", "NoHeroYet");
        heroLevel.Init($"{hero?.CardLevel ?? 0}");
        heroLevel.Object.Parent!.Active = hero != null;
    }

    public void Set(DeckDBEntity deck)
    {
        Set(deck.CharacterCardId);
        SetDeckName(deck.DeckName);
        DeckKey = deck.Key;
    }

    public void SetDeckName(string name)
    {
        DeckName = name;
        nameText.Content = truncateCom.Truncate(DeckNames.Shown(name));
    }

    /// <summary>
    /// The name is translated before the suffix is added, because "First-Copy" would no longer be
    /// recognised as a default name and would stay English.
    /// </summary>
    public void SetDeckNameAndCopy(string name) => SetDeckName(DeckNames.Shown(name) + CopySuffix);
}
