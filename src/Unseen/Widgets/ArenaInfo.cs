/*
 * Writes the player's level for the Standard arena whenever the component is enabled;
 * SetArenaLevelText refreshes it in between.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A label with the player's arena level.</summary>
public class ArenaInfo : Component
{
    [Part] private Text arenaLevel = null!;

    public void SetArenaLevelText() => arenaLevel.Content = Localizer.GetTextOrName("UIMatchMaking", "ArenaLevel", EArenaType.Standard.PlayerLevel());

    protected override void OnEnabled() => SetArenaLevelText();
}
