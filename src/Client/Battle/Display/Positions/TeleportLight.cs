using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>The light in which players vanish and appear.</summary>
public static class TeleportLight
{
    /// <param name="special">The name of another effect in its place, or an empty one.</param>
    public static SceneObject? Show(int x, int y, string? special = null, Action? onFinish = null) => string.IsNullOrEmpty(special)
        ? DisplayerHandler.Instance.SetEffect(TriggerEvent.Teleport, new Vector2(x, y), null, onFinish)
        : DisplayerHandler.Instance.SetEffect(special, new Vector2(x, y), null, onFinish);

    /// <summary>Where the player stands, if he is on the board.</summary>
    public static void ShowTeleport(this BattleCharacter character)
    {
        if (character.playerBaseData.currentSlot is { } slot) Show(slot.x, slot.y);
    }
}
