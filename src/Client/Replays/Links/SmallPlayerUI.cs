/*
 * Fills a small player view from plain values; the overload for a battle record works out the name
 * by game mode and passes on to the other.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A player's portrait and name, and their union where there is room.</summary>
[NeedsRect]
public class SmallPlayerUI : Component
{
    [Part] public Image portraitImage = null!;
    [Part] public Text playerNameText = null!;
    /// <summary>
    /// May stay null in layouts without a union name, which Init checks.
    /// </summary>
    public Text? guildNameText;

    public void Init(BattleRecordPlayerDBEntity player, EGameMode mode) =>
        Init(player.portraitID, ReplayTexts.NameOf(player, mode), player.unionName);

    public void Init(int portraitId, string playerName, string unionName)
    {
        portraitImage.ShowPortrait(portraitId);
        playerNameText.Content = playerName;
        if (guildNameText != null) guildNameText.Content = UnionTexts.Read(unionName);
    }
}
