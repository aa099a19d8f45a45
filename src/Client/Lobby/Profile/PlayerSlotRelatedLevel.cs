/*
 * Looks up the table row for the player's AccountLevel and writes four levels from it through one
 * localized format. PlayerInfoPanel calls it on each fill, even while the component is hidden.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The levels of the cards that slots give, and of wonders, at a player's account level.</summary>
[NeedsRect]
public class PlayerSlotRelatedLevel : Component
{
    [Part] public Text normalLevelText = null!;
    [Part] public Text rareLevelText = null!;
    [Part] public Text epicLevelText = null!;
    [Part] public Text wonderLevelText = null!;

    public void SetTextData(PlayerDBEntity player)
    {
        // Without a row for this level the texts keep what they showed before.
        if (PlayerLevelUpExcelManager.Instance.GetDataByLv(player.AccountLevel) is not { } row) return;
        var format = Localizer.GetLocalization("UIPlayerInfo", "SlotCardLevelText");
        normalLevelText.Content = string.Format(format, row.GetSlotCardLevelByRarity(CardRarityType.normal));
        rareLevelText.Content = string.Format(format, row.GetSlotCardLevelByRarity(CardRarityType.rare));
        epicLevelText.Content = string.Format(format, row.GetSlotCardLevelByRarity(CardRarityType.epic));
        // Wonders have a level column of their own instead of one by rarity.
        wonderLevelText.Content = string.Format(format, row.WonderPowerLevel);
    }
}
