namespace ZarnGame.Battle;

/// <summary>The cards of the player's hand show which of them they can play now.</summary>
public static class HandUsability
{
    public static Task Show(int playerIndex, CancellationToken cancel = default)
    {
        if (ClientBattleControllerBase.Instance is { IsSpectated: true }) return Task.CompletedTask;
        if (playerIndex == DisplayerHandler.Instance.thisClientIndex) return CutSystem.Instance.ExecuteCuts([new DummyCut("CardUsable")], cancel);
        Hide();
        return Task.CompletedTask;
    }

    /// <summary>Nothing can be played any more, or not yet.</summary>
    public static void Hide() => EventSystem<HandPanel_V3.SetUsableEvent>.Instance.SendEvent(new HandPanel_V3.SetUsableEvent(IsUsable: false));
}
