using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>What is seen where somebody vanishes or appears.</summary>
public static class TeleportEffect
{
    /// <param name="specialName">Shown instead of the usual effect unless it is empty.</param>
    /// <returns>null if there is no such effect.</returns>
    public static SceneObject? Show(int x, int y, string? specialName = "", Action? onFinish = null)
    {
        var place = new Vector2(x, y);
        return string.IsNullOrEmpty(specialName)
            ? DisplayerHandler.Instance.SetEffect(TriggerEvent.Teleport, place, null, onFinish)
            : DisplayerHandler.Instance.SetEffect(specialName, place, null, onFinish);
    }

    /// <summary>Where the player stands, if they are on the board.</summary>
    public static void ShowAt(BattleCharacter character)
    {
        if (character.playerBaseData.currentSlot is { } slot) Show(slot.x, slot.y);
    }
}
