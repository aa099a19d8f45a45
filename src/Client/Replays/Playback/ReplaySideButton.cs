using Engine;

namespace ZarnGame.Client;

/// <summary>Leads to one player's part of a turn.</summary>
public class ReplaySideButton : Component
{
    [Part] public ButtonAnimationComponent button = null!;
    /// <summary>Marks where playback stands.</summary>
    [Part] public SceneObject arrow = null!;
    public Image? icon;

    public void SetPlayer(PlayerBase player)
    {
        if (icon != null) icon.Sprite = PlayerPortraits.Of(player);
    }

    public void SetState(bool wasPlayed, bool isCurrent)
    {
        button.SetInteractableAndGrey(wasPlayed);
        arrow.Active = isCurrent;
    }
}

internal static class ReplaySideButtons
{
    /// <summary>Shows a face on each button. Those beyond the players are hidden.</summary>
    public static void ShowPlayers(this IReadOnlyList<ReplaySideButton> buttons, IReadOnlyList<PlayerBase> players)
    {
        foreach (var (slot, button) in buttons.Index())
        {
            button.Object.Active = slot < players.Count;
            if (slot < players.Count) button.SetPlayer(players[slot]);
        }
    }
}
