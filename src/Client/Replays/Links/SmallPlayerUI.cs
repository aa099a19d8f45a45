using Engine;

namespace ZarnGame.Client;

/// <summary>A player's portrait, name and union.</summary>
[NeedsRect]
public class SmallPlayerUI : Component
{
    [Part] public Image portraitImage = null!;
    [Part] public Text playerNameText = null!;
    [Part] public Text guildNameText = null!;

    public void Init(BattleRecordPlayerDBEntity player) => Init(player.portraitID, player.playerName, player.unionName);

    public void Init(int portraitId, string playerName, string unionName)
    {
        portraitImage.ShowPortrait(portraitId);
        playerNameText.Content = playerName;
        guildNameText.Content = UnionTexts.Read(unionName);
    }
}
