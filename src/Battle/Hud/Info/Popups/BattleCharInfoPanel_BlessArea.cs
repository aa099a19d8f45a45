using Engine;

namespace ZarnGame.Battle;

/// <summary>The player's blessing in the character popup.</summary>
[NeedsRect]
public class BattleCharInfoPanel_BlessArea : Component
{
    [Part] public Image imgIcon = null!;
    [Part] public Text txtDescAndMana = null!;

    /// <returns>Whether there is something to show.</returns>
    public bool SetData(BlessBase? bless)
    {
        if (bless?.GetExcel is not { } row) return false;
        imgIcon.Sprite = StaticDataGetter.LoadUICardSprite(row.blessIcon);
        txtDescAndMana.Content = row.blessDesc;
        return true;
    }
}
