namespace ZarnGame.Client;

/// <summary>Keeps the offers that open by themselves in the lobby apart. Those of <c>Promotions.tree</c> look at the same flag.</summary>
internal static class OfferPause
{
    private const string Flag = "LastPromotion";

    private static readonly TimeSpan Length = TimeSpan.FromMinutes(20);

    public static bool IsOver =>
        !(Player.playerFlag?.GetValueOrDefault(Flag)?.lastUpdateTime > TimeControl.GetNowTime() - Length);

    public static void Begin(string offer) => new SetPlayerFlagRequestAndResponseHandler(Flag, offer).Send();
}
