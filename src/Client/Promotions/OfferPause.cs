namespace ZarnGame.Client;

/// <summary>Keeps the offers that open by themselves in the lobby apart, and lets none follow a notice.</summary>
internal static class OfferPause
{
    private const string Flag = "LastPromotion";

    private static readonly TimeSpan Length = TimeSpan.FromMinutes(20);

    public static bool IsOver =>
        !(Player.playerFlag?.GetValueOrDefault(Flag)?.lastUpdateTime > TimeControl.GetNowTime() - Length) && MainPanel.Loaded is not { HadPopup: true };
}
