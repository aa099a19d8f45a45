using Engine;

namespace ZarnGame.Client;

/// <summary>A player's portrait and name, and their union where there is room.</summary>
[NeedsRect]
public class SmallPlayerUI : Component
{
    [Part] public Image portraitImage = null!;
    [Part] public Text playerNameText = null!;
    public Text? guildNameText;

    public void Init(BattleRecordPlayerDBEntity player, EGameMode mode)
    {
        portraitImage.ShowPortrait(player.portraitID);
        playerNameText.Content = ReplayTexts.NameOf(player, mode);
        if (guildNameText != null) guildNameText.Content = UnionTexts.Read(player.unionName);
    }
}
