namespace ZarnGame.Game;

/// <summary>What an account owns, as numbers that a request must not raise for nothing.</summary>
internal static class FuzzWealth
{
    public static long[] Of(TestServer server, TestClient client) => server.Run(() => Of(server.Server.Accounts[client.Key].Data));

    /// <summary>Something has risen, and nothing has fallen.</summary>
    public static bool HasGrown(long[] before, long[] after) => !before.SequenceEqual(after) && !HasShrunk(before, after);

    public static bool HasShrunk(long[] before, long[] after) => before.Zip(after).Any(static pair => pair.Second < pair.First);

    private static long[] Of(PlayerData data) =>
    [
        data.playerDBEntity!.AccountMoney, data.playerDBEntity.AccountDiamond, data.playerDBEntity.AccountSoul, data.playerDBEntity.AccountGachaTicket,
        data.playerCard?.Values.Sum(static card => (long)card.CardPiece) ?? 0, data.playerDBEntity.AccountExp,
        data.playerItems.Values.Sum(static item => (long)item.itemNum),
        data.playerMail?.Values.Where(static mail => mail.HasUnclaimedRewards).Sum(static mail => mail.RewardListInMail.Count) ?? 0,
    ];
}
