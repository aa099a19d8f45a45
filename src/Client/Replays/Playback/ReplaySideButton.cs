using Engine;

namespace ZarnGame.Client;

/// <summary>Leads to one side's part of a turn.</summary>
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
