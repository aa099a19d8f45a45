using Engine;

namespace ZarnGame.Battle;

/// <summary>The cards of the player's hand show which of them they can play now.</summary>
public static class HandUsability
{
    /// <summary>Nobody waits for the pulse: the player can act meanwhile.</summary>
    public static void Show(int playerIndex)
    {
        if (ClientBattleControllerBase.Instance is { IsSpectated: true }) return;
        if (playerIndex == DisplayerHandler.Instance.thisClientIndex) CutSystem.Instance.ExecuteCuts([new DummyCut("CardUsable")], default).Forget();
        else Hide();
    }

    /// <summary>Nothing can be played any more, or not yet.</summary>
    public static void Hide() => EventSystem<HandPanel_V3.SetUsableEvent>.Instance.SendEvent(new HandPanel_V3.SetUsableEvent(IsUsable: false));
}
